#pragma once

// Plays the start-up animation once, in the middle of the screen, and returns when it has ended.
void playSplash();
