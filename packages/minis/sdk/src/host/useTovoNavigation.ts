import { useTovoActions } from "./TovoActionsProvider";
import { useHandleAction } from "./useHandleAction";

/** The ways from a mini to the app's own pages. */
export function useTovoNavigation() {
  const actions = useTovoActions();
  return {
    navigateToProduct: useHandleAction(actions.navigateToProduct),
    navigateToReze: useHandleAction(actions.navigateToReze),
    navigateToOrder: useHandleAction(actions.navigateToOrder),
    navigateToCheckout: useHandleAction(actions.navigateToCheckout),
  };
}
