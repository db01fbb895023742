import { useApolloClient } from "@apollo/client/react";
import { useMemo } from "react";
import { UnhandledDeeplinkQueryDocument } from "./unhandledDeeplink.generated";

/** Asks the server about a path that the app does not know. */
export function useUnhandledDeeplink() {
  const client = useApolloClient();
  return useMemo(
    () => ({
      async getActionForUnhandledDeeplink(path: string) {
        try {
          const { data } = await client.query({ query: UnhandledDeeplinkQueryDocument, variables: { path } });
          const { errorMessage, redirectPath } = data?.unhandledDeeplink ?? {};
          return errorMessage || redirectPath ? { errorMessage, redirectPath } : null;
        } catch {
          // Without an answer the user is sent home all the same.
          return null;
        }
      },
    }),
    [client],
  );
}
