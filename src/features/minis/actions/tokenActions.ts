import { useApolloClient } from "@apollo/client/react";
import type { TokenActions } from "@app/minis-platform";
import { useMemo } from "react";
import { issueTokens } from "@/network/tokens/refreshAccessToken";
import { emitSignOutSignal } from "@/network/tokens/signOutSignal";
import { createActionHandler } from "./createActionHandler";

/** For the SDKs' own clients and remote bundles alone: no mini gets hold of them. */
export function useApolloClientTovoActionsImplementation(): TokenActions {
  const client = useApolloClient();
  return useMemo(
    () => ({
      // What the mini passes can be the token of whoever used the app before.
      refreshAccessToken: createActionHandler("refreshAccessToken", () => issueTokens(client)),
      signOut: createActionHandler("signOut", emitSignOutSignal),
    }),
    [client],
  );
}
