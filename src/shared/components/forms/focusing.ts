import type { RefObject } from "react";
import { Platform, type TextInputInstance } from "react-native";

/** Spread onto the frame around an input: a touch anywhere in it focuses the input. */
export const focusing = (input: RefObject<TextInputInstance | null>) => ({
  onStartShouldSetResponder: () => true,
  onResponderRelease: () => input.current?.focus(),
  // A browser takes the focus away before the press is over, and with it the button that was pressed.
  ...(Platform.OS === "web" && {
    onMouseDown: (event: MouseEvent) => event.target !== (input.current as unknown) && event.preventDefault(),
  }),
});
