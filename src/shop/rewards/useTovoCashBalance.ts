import { useMemo } from "react";
import { useQuery } from "@/network/hooks/useQuery";
import { useAuthentication } from "@/network/session/authentication";
import { PayTovoCashBalanceDocument, TovoCashExtraInfoDocument } from "./cash.generated";
import { extractPayTovoCashBalance, getTovoCashExtraInfo } from "./cashBalance";
import { useIsEligibleForTovoCash } from "./useTovoCashBack";

// `TovoCashProvider` asks the server for everybody, so that all pages change together and no late answer to one of
// them brings back an old balance.

/** The user's cash and what of it ends soon. Follows every change; empty for who takes no part. */
export function useTovoCashExtraInfo() {
  const isEligibleForTovoCash = useIsEligibleForTovoCash();
  const { data } = useQuery(TovoCashExtraInfoDocument, {
    fetchPolicy: "cache-only",
    skip: !isEligibleForTovoCash,
  });
  return useMemo(
    () => ({ isEligibleForTovoCash, ...getTovoCashExtraInfo(data) }),
    [isEligibleForTovoCash, data],
  );
}

/** The balance alone, for all who have a wallet. */
export function usePayTovoCashBalance() {
  const { isVerifiedOnboardedUser } = useAuthentication();
  const { data } = useQuery(PayTovoCashBalanceDocument, {
    fetchPolicy: "cache-only",
    skip: !isVerifiedOnboardedUser.value,
  });
  return extractPayTovoCashBalance(data?.payTovoCashBalance);
}

/** What of the balance ends when, also for who was given it and earns nothing. */
export function useTovoCashExpirations() {
  const { isVerifiedOnboardedUser } = useAuthentication();
  const { data } = useQuery(TovoCashExtraInfoDocument, {
    fetchPolicy: "cache-only",
    skip: !isVerifiedOnboardedUser.value,
  });
  return data?.tovoCashExpirations?.nodes ?? [];
}
