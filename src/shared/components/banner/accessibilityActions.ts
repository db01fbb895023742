import type { AccessibilityActionEvent } from "react-native";

interface AccessibilityAction {
  action: string;
  accessibilityLabel: string;
}

/**
 * Spread onto an accessible view: on iOS nothing within it can be reached by itself, and its presses are offered
 * as actions instead.
 */
export const iOSAccessibilityActions = (
  actions: readonly AccessibilityAction[],
  handlers: { readonly [action: string]: (() => void) | undefined },
) => ({
  accessibilityActions: actions.map(({ action, accessibilityLabel }) => ({
    name: action,
    label: accessibilityLabel,
  })),
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => handlers[nativeEvent.actionName]?.(),
});
