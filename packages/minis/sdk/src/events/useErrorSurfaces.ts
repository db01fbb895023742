// The app's own ways to show a failure. Both answer whether it was shown, and never reject.
import { useTovoActions } from "../host/TovoActionsProvider";

export function useErrorToast() {
  const { showErrorToast } = useTovoActions();
  return { showErrorToast };
}

/** In place of the mini. */
export function useErrorScreen() {
  const { showErrorScreen } = useTovoActions();
  return { showErrorScreen };
}
