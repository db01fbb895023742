import { useTovoActions } from "../host/TovoActionsProvider";
import { useHandleAction } from "../host/useHandleAction";

/** Texts that the phone keeps for the mini. Its keys are its own: no other mini sees them. */
export function useAsyncStorage() {
  const actions = useTovoActions();
  return {
    /** Null for a key that was never set. */
    getItem: useHandleAction(actions.getPersistedItem),
    setItem: useHandleAction(actions.setPersistedItem),
    removeItem: useHandleAction(actions.removePersistedItem),
    getAllKeys: useHandleAction(actions.getAllPersistedKeys),
    clear: useHandleAction(actions.clearPersistedItems),
  };
}

/** The same for what the SDK itself keeps for a mini. */
export function useInternalAsyncStorage() {
  const actions = useTovoActions();
  return {
    getItem: useHandleAction(actions.getInternalPersistedItem),
    setItem: useHandleAction(actions.setInternalPersistedItem),
    removeItem: useHandleAction(actions.removeInternalPersistedItem),
    getAllKeys: useHandleAction(actions.getAllInternalPersistedKeys),
    clear: useHandleAction(actions.clearInternalPersistedItems),
  };
}
