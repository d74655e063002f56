/*
 * Raises the default thread stack to 1 << 47 bytes, so that no thread can start, and checks that
 * doBesideWindows() still does its work before it returns.
 */
#include "common/guiwait.h"

#include <gtest/gtest.h>
#include <pthread.h>

TEST(Work, IsDoneWhereNoThreadCanBeStarted)
{
    pthread_attr_t usual, tooLarge;
    pthread_getattr_default_np(&usual);
    pthread_getattr_default_np(&tooLarge);
    ASSERT_EQ(pthread_attr_setstacksize(&tooLarge, size_t(1) << 47), 0);
    ASSERT_EQ(pthread_setattr_default_np(&tooLarge), 0);
    bool isDone = false;
    doBesideWindows([&] { isDone = true; });
    pthread_setattr_default_np(&usual);
    EXPECT_TRUE(isDone);
}
