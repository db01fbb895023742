import { useEffect } from "react";
import { isGuestUser } from "@/network/session/accounts";
import { useAuthentication } from "@/network/session/authentication";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

/** Nobody vouches for a guest: a mini that wants their data shows why it doesn't open. */
export function useCanGiveConsent() {
  const accounts = useAuthentication().accounts.value;
  const { requiredScopes, setNavigationError } = useMiniAppContext(true);
  const canGiveConsent = decide(accounts && isGuestUser(accounts), requiredScopes?.length);
  useEffect(() => {
    if (canGiveConsent === false) setNavigationError("guestUser");
  }, [canGiveConsent, setNavigationError]);
  return { loading: canGiveConsent === null, canGiveConsent };
}

/** Null while it isn't known. */
function decide(isGuest: boolean | undefined, scopes: number | undefined) {
  if (isGuest === undefined) return null;
  if (!isGuest) return true;
  return scopes === undefined ? null : scopes === 0;
}
