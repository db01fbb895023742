import type { ApolloClient } from "@apollo/client";
import { useEffect } from "react";
import { authStorage } from "@/network/tokens/authStorage";
import { AppDidStartDocument } from "./appDidStart.generated";

async function reportStart(client: ApolloClient) {
  if (await authStorage.get("accessToken")) await client.mutate({ mutation: AppDidStartDocument });
}

/** Tells the server once that the user has started the app; those who have no session yet are not counted. */
export function useDispatchAppDidStartMutation(client: ApolloClient) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a later client is no other start.
  useEffect(() => {
    reportStart(client).catch(() => {
      // The user has no part in it, and the next start is reported again.
    });
  }, []);
}
