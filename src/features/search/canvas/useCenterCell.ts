import { type SharedValue, useDerivedValue } from "react-native-reanimated";
import { STEP_X, STEP_Y } from "./geometry";

export interface Offsets {
  /** By how many points the canvas is moved to the right and down. */
  offsetX: SharedValue<number>;
  offsetY: SharedValue<number>;
}

/** The cell in the middle of the screen. */
export const useCenterCell = ({ offsetX, offsetY }: Offsets) => ({
  centerX: useDerivedValue(() => -Math.round(offsetX.get() / STEP_X)),
  centerY: useDerivedValue(() => -Math.round(offsetY.get() / STEP_Y)),
});
