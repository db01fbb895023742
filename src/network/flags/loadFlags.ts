import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { readOverrides } from "@/core/flags/overrides";
import { EnabledFlagsDocument } from "./enabledFlags.generated";

interface Options {
  /** Asks anew also while a request runs, whose answer may be another user's. */
  force?: boolean;
  isFirstLaunch?: boolean;
}

/**
 * Asks the server for the user's flags. After a failure, which reaches the caller, they count as known and off,
 * so that no screen waits for them.
 */
export async function loadFlags(
  client: ApolloClient,
  { force = false, isFirstLaunch = false }: Options = {},
) {
  await readOverrides();
  try {
    const { data } = await client.query({
      query: EnabledFlagsDocument,
      fetchPolicy: "no-cache",
      context: { isFirstLaunch, queryDeduplication: !force },
    });
    serverFlags.value = data?.enabledFlags ?? EMPTY_ENABLED_FLAGS;
  } catch (error) {
    serverFlags.value = EMPTY_ENABLED_FLAGS;
    throw error;
  }
}

/** For whoever changed what the server bases the flags on. */
export function useResetFeatureFlags() {
  const client = useApolloClient();
  return useCallback(() => loadFlags(client, { force: true }), [client]);
}
