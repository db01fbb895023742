import { createContext, useContext } from "react";
import type { TouchableProps } from "@/shared/components/touchable/types";

export interface RowAction {
  label: string;
  press: () => void;
}

/** What a swipe would uncover. Screen readers offer it on everything in the row that can be pressed. */
export const RowActionsContext = createContext<readonly RowAction[]>([]);

type Actions = Pick<TouchableProps, "accessibilityActions" | "onAccessibilityAction">;

/** A touchable's own actions, with those of the row around it. */
export function useRowActions({
  accessibilityActions = [],
  onAccessibilityAction,
}: Actions): Actions | undefined {
  const rowActions = useContext(RowActionsContext);
  if (rowActions.length === 0) return undefined;
  return {
    accessibilityActions: [
      ...accessibilityActions,
      ...rowActions.map(({ label }) => ({ name: label, label })),
    ],
    onAccessibilityAction(event) {
      const action = rowActions.find(({ label }) => label === event.nativeEvent.actionName);
      if (action) action.press();
      else onAccessibilityAction?.(event);
    },
  };
}
