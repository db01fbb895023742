import { useTovoActions } from "../host/TovoActionsProvider";
import { useHandleAction } from "../host/useHandleAction";

/** The mini's one secret, such as a partner's access token, in the phone's secure store. */
export function useSecureStorage() {
  const actions = useTovoActions();
  return {
    getSecret: useHandleAction(actions.getSecret),
    setSecret: useHandleAction(actions.setSecret),
    removeSecret: useHandleAction(actions.removeSecret),
  };
}
