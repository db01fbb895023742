import type { StackScreen } from "./registry";

/** For a screen's `listeners`: calls back when the user leaves the screen, not when a reset or a link removes it. */
export const dismissListener =
  (onDismiss: () => void): StackScreen["listeners"] =>
  ({ route, navigation }) => ({
    beforeRemove: ({ data }) => {
      const isOnTop = navigation.getState().routes.at(-1)?.key === route.key;
      if (data.action.type === "POP" && isOnTop) onDismiss();
    },
  });
