import { useAuthentication } from "@/network/session/authentication";

/** Only users with an account have lists beside their favourites. */
export function useMultipleProductListsEnabled(): boolean {
  const { isLoggedIn, isGuestUser, accounts } = useAuthentication();
  // Until the accounts are loaded a guest does not look like one.
  return isLoggedIn.value && accounts.value !== undefined && !isGuestUser.value;
}
