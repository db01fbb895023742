import { useMemo } from "react";
import { useTovoActions } from "../bridge/useTovoActions";

/** The mini's one secret, such as a partner's access token, in the phone's secure store. */
export function useSecureStorage() {
  const { getSecret, setSecret, removeSecret } = useTovoActions();
  return useMemo(() => ({ getSecret, setSecret, removeSecret }), [getSecret, setSecret, removeSecret]);
}
