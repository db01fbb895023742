/** With which modals and toasts leave. */
export const EXIT_SPRING = { damping: 5, mass: 1, stiffness: 100, overshootClamping: true };

/** What is pulled up beyond its place follows the finger by this part. */
export const UPWARD_RESISTANCE = 5;

const SWIPE_DOWN_THRESHOLD = 60;
const THRESHOLD_VELOCITY_MULTIPLIER = 0.1;

/** Whether something let go so far below its place, at that speed in points per second, is to leave. */
export function isSwipedAway(offset: number, velocity: number) {
  "worklet";
  return offset + THRESHOLD_VELOCITY_MULTIPLIER * velocity > SWIPE_DOWN_THRESHOLD;
}
