import type { ReactNode } from "react";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { ConsentStatus } from "../scopes";
import { MiniAppConsentScreen } from "./MiniAppConsentScreen";
import { useCanGiveConsent } from "./useCanGiveConsent";

/** The mini, once the user agrees to what it asks for. Only minis that the app downloads ask for anything. */
export function MiniAppConsentWrapper({ children }: { children: ReactNode }) {
  const { consent, requiredScopes, hasAcceptedTermsAndPrivacy, mini } = useMiniAppContext(true);
  const { canGiveConsent } = useCanGiveConsent();
  if (!canGiveConsent || hasAcceptedTermsAndPrivacy === null) return null;

  const needsScopes = consent === ConsentStatus.Required;
  if (!mini?.bundleUrl || (!needsScopes && hasAcceptedTermsAndPrivacy)) return children;
  return requiredScopes && <MiniAppConsentScreen showTermsWithoutScopes={!needsScopes} />;
}
