import { Easing } from "react-native-reanimated";

/** For movement within the screen, closing and morphing sheets, releasing a press. */
export const STANDARD_EASING = Easing.bezier(0.45, 0, 0.15, 1);
/** For what enters, expands or is pressed in. */
export const INCOMING_EASING = Easing.bezier(0, 0, 0.15, 1);
/** For what leaves or collapses. */
export const EXIT_EASING = Easing.bezier(0.45, 0, 1, 1);

export const ANIMATION_DURATION_SHORT = 200;

/** For what appears and disappears in its place. */
export const FADE_ANIMATION = { duration: ANIMATION_DURATION_SHORT, easing: STANDARD_EASING };

/** Milliseconds: pressing in and releasing, then the three legs of the bounce after a tap. */
export const BOUNCE_ANIMATION_DURATIONS = [120, 140, 120, 100] as const;
