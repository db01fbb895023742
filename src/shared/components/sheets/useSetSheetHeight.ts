import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useWindowDimensions } from "react-native";
import { type ModalHeight, useSetModalHeight } from "@/shared/components/modal/modalHeight";

/** The share of the window that sheets of options take at most. */
export const MAX_SHEET_HEIGHT = 0.7;

/**
 * For the screens of a stack inside a sheet: gives the sheet this height whenever the user comes to the screen. Only
 * an exact height may pass the usual limit, which is also the height when none is given.
 */
export function useSetSheetHeight(height?: ModalHeight, isExact = false) {
  const window = useWindowDimensions();
  const setModalHeight = useSetModalHeight();
  const limit = MAX_SHEET_HEIGHT * window.height;
  const points = typeof height === "string" ? (Number.parseInt(height, 10) * window.height) / 100 : height;
  const wanted = height && points && (isExact || points < limit) ? height : limit;
  useFocusEffect(useCallback(() => setModalHeight(wanted), [setModalHeight, wanted]));
}
