import { useQuery } from "@/network/hooks/useQuery";
import { hasExternalOrderSource } from "@/network/session/accounts";
import { AutomatableAccountsDocument } from "./automatableAccounts.generated";

/**
 * Whether the orders in the user's mail could come by themselves, and don't yet. Undefined while that isn't known,
 * and while it is of no interest.
 */
export function useAutomatableAccountAvailable({ skip = false } = {}): boolean | undefined {
  const { data, error } = useQuery(AutomatableAccountsDocument, {
    skip,
    fetchPolicy: "cache-first",
    useDefaultErrorHandling: false,
  });
  if (!data) return error ? false : undefined;
  const { accounts } = data;
  return (
    !hasExternalOrderSource(accounts) &&
    accounts.some((account) => "automatable" in account && account.automatable === true)
  );
}
