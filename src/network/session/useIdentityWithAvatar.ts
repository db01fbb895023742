import { useMemo } from "react";
import { type QueryHookOptions, useQuery } from "@/network/hooks/useQuery";
import {
  AccountsAvatarDocument,
  type AccountsAvatarQuery,
  type AccountsAvatarQueryVariables,
} from "./accountsAvatar.generated";
import { useAuthentication } from "./authentication";
import { extractIdentity } from "./useIdentityData";

type Options = Pick<QueryHookOptions<AccountsAvatarQuery, AccountsAvatarQueryVariables>, "fetchPolicy">;

/** The signed-in user as a picture or an initial. */
export function useIdentityWithAvatar({ fetchPolicy }: Options = {}) {
  const { isLoggedIn } = useAuthentication();
  const { data, error } = useQuery(AccountsAvatarDocument, {
    fetchPolicy,
    skip: !isLoggedIn.value,
    useDefaultErrorHandling: false,
  });
  const identity = useMemo(() => extractIdentity({ data, error }), [data, error]);
  return { identity, currentUser: data?.currentUser, error };
}
