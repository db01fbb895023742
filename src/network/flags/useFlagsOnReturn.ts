import { useApolloClient } from "@apollo/client/react";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { useOnAppActivate } from "@/platform/appState";
import { loadFlags } from "./loadFlags";

/**
 * After a start without a network all features are off, and phones keep an app open for days. The flags are asked for
 * again when the user comes back, and not under their eyes, since pages look otherwise with them.
 */
export function useFlagsOnReturn() {
  const client = useApolloClient();
  useOnAppActivate(() => {
    if (serverFlags.peek() === EMPTY_ENABLED_FLAGS) loadFlags(client).catch(() => undefined); // Then the next time.
  });
}
