import { useApolloClient } from "@apollo/client/react";
import { useCallback, useMemo } from "react";
import { useQuery } from "@/network/hooks/useQuery";
import { useAuthentication } from "./authentication";
import { CurrentUserDocument } from "./currentUser.generated";

interface Answer {
  data?: { currentUser?: { displayName?: string | null; email?: string | null } | null };
  error?: unknown;
}

/** How the user is named on screen; null for those without an e-mail address, such as new guests. */
export function extractIdentity({ data, error }: Answer) {
  const { displayName, email } = data?.currentUser ?? {};
  if (error || !email) return null;
  const [initial = ""] = displayName || email;
  return { name: displayName || null, email, initial: initial.toUpperCase() };
}

/** The signed-in user with their accounts, absent until loaded. */
export function useIdentityData({ skip = false } = {}) {
  const { isLoggedIn } = useAuthentication();
  const { data, error, loading, refetch } = useQuery(CurrentUserDocument, {
    skip: skip || !isLoggedIn.value,
    // Its callers go without a name rather than show an error each.
    useDefaultErrorHandling: false,
  });
  const identity = useMemo(() => extractIdentity({ data, error }), [data, error]);
  return { currentUser: data?.currentUser, accounts: data?.accounts, identity, loading, error, refetch };
}

/** Asks for the user's e-mail address when it is needed. */
export function useGetUserEmail() {
  const client = useApolloClient();
  const getUserEmail = useCallback(async () => {
    const { data } = await client.query({ query: CurrentUserDocument });
    return data?.currentUser?.email ?? undefined;
  }, [client]);
  return { getUserEmail };
}
