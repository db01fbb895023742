import { useMemo } from "react";
import { Dimensions } from "react-native";

/** Where a sheet rests, in points from the top of its area. */
export interface SnapPoints {
  /** The upper place. */
  positionOne: number;
  positionTwo: number;
}

const { height } = Dimensions.get("screen");

/** There a sheet lies below the screen. */
export const BOTTOMSHEET_MAX_Y_OFFSET = height;
export const DEFAULT_BOTTOMSHEET_POSITION_ONE = 0;
export const DEFAULT_BOTTOMSHEET_POSITION_TWO = 0.25 * height;

/** So far below its lower place a sheet that is let go closes. */
const CLOSING_DISTANCE = 30;
/** Seconds that a sheet let go would go on. */
const CARRY = 0.2;

export const useSnapPoints = (snapPoints?: Partial<SnapPoints>): SnapPoints =>
  useMemo(
    () => ({
      positionOne: DEFAULT_BOTTOMSHEET_POSITION_ONE,
      positionTwo: DEFAULT_BOTTOMSHEET_POSITION_TWO,
      ...snapPoints,
    }),
    [snapPoints],
  );

/** Where a sheet goes that is let go at that offset, with that speed in points per second. A flick alone doesn't close it. */
export function restingPlace(offset: number, velocity: number, { positionOne, positionTwo }: SnapPoints) {
  "worklet";
  if (offset > positionTwo + CLOSING_DISTANCE) return BOTTOMSHEET_MAX_Y_OFFSET;
  // A flick that only scrolled the body leaves the sheet alone.
  if (offset <= positionOne) return positionOne;
  return offset + CARRY * velocity > (positionOne + positionTwo) / 2 ? positionTwo : positionOne;
}
