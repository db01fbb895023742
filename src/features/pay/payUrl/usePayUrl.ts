import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useQuery } from "@/network/hooks/useQuery";
import { PayUrlDocument } from "./payUrl.generated";

// The address carries the wallet's session: it must not reach the cache, which is saved on the phone, and one from
// before has run out.
const fetchPolicy = "no-cache";

/**
 * Asks for the address that leads to a page with the user signed in to the wallet; not without a page. Whoever asks
 * can do without it: a failure shows nothing.
 */
export function usePayUrl(redirectUrl: string | undefined) {
  const { data, loading } = useQuery(PayUrlDocument, {
    variables: { redirectUrl: redirectUrl ?? "" },
    skip: !redirectUrl,
    fetchPolicy,
    useDefaultErrorHandling: false,
  });
  return { payUrl: data?.payUrl ?? undefined, loading };
}

/** The same for a page that is known only when it is to open. Gives the client's own answer, failures included. */
export function useLazyPayUrl() {
  const client = useApolloClient();
  return useCallback(
    ({ redirectUrl }: { redirectUrl: string }) =>
      client.query({ query: PayUrlDocument, variables: { redirectUrl }, fetchPolicy }),
    [client],
  );
}
