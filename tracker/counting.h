#pragma once

#include <limits>

// Stops at the highest value instead of starting again from 0.
template <typename Count> void count_up(Count& count)
{
    if (count < std::numeric_limits<Count>::max()) ++count;
}
