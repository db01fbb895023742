import { useMemo } from "react";
import { useApolloClientTovoActionsImplementation } from "../actions/tokenActions";
import { useTovoActionsImplementation } from "../actions/useTovoActionsImplementation";
import { useTovoActionsImplementationV2 } from "../actions/useTovoActionsImplementationV2";
import { useRemoteTovoActionsListener } from "./useRemoteTovoActionsListener";

/** Names the remote mini that fills the screen. Blocks in pages have numbers of their own. */
export const REMOTE_VIEWER_INSTANCE_ID = -1;

/** Lets a developer's bundle ask for what a mini of its SDK can. Its own client renews the tokens. */
export function MinisRemoteTovoActionsListener({ isStandalone }: { isStandalone: boolean }) {
  const legacy = useTovoActionsImplementation();
  const current = useTovoActionsImplementationV2();
  const tokens = useApolloClientTovoActionsImplementation();
  const implementation = isStandalone ? current : legacy;
  const actions = useMemo(() => ({ ...implementation, ...tokens }), [implementation, tokens]);
  useRemoteTovoActionsListener(actions, REMOTE_VIEWER_INSTANCE_ID);
  return null;
}
