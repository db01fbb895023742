import type { StackScreen } from "./registry";

/** For a screen's `listeners`: calls back when the screen is popped off the top, not when it is removed otherwise. */
export const dismissListener =
  (onDismiss: () => void): StackScreen["listeners"] =>
  ({ route, navigation }) => ({
    beforeRemove: ({ data }) => {
      const isOnTop = navigation.getState().routes.at(-1)?.key === route.key;
      if (data.action.type === "POP" && isOnTop) onDismiss();
    },
  });
