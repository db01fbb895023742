import type { ReactNode } from "react";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { ConsentStatus } from "../scopes";
import { MiniAppConsentScreen } from "./MiniAppConsentScreen";
import { useCanGiveConsent } from "./useCanGiveConsent";

/** The mini, once the user agrees to what it asks for. Only minis that the app downloads ask for anything. */
export function MiniAppConsentWrapper({ children }: { children: ReactNode }) {
  const { consent, requiredScopes, hasAcceptedTermsAndPrivacy, mini } = useMiniAppContext(true);
  const { canGiveConsent } = useCanGiveConsent();
  const isAskedFor =
    useFeatureFlag(FeatureFlag.MiniConsent, { valueIfUninitialized: true }) ||
    // Flags that couldn't be loaded count as off, but nobody has said that minis may run unasked.
    serverFlags.value === EMPTY_ENABLED_FLAGS;
  if (!canGiveConsent || hasAcceptedTermsAndPrivacy === null) return null;

  const needsScopes = consent === ConsentStatus.Required;
  if (!isAskedFor || !mini?.bundleUrl || (!needsScopes && hasAcceptedTermsAndPrivacy)) return children;
  return requiredScopes && <MiniAppConsentScreen showTermsWithoutScopes={!needsScopes} />;
}
