import { useEffect } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { adAnalytics } from "@/platform/adAnalytics";
import { consentDataReady, useEventTrackingEnabled } from "../consent";

/**
 * Lets the ad platform collect as far as the user's consent goes. A new installation collects nothing until then, and
 * the phone remembers the switch between runs.
 */
export function AdCollectionConsent() {
  const isEnabled = useEventTrackingEnabled();
  const consent = consentDataReady.value ? isEnabled : undefined;
  useEffect(() => {
    if (consent === undefined) return;
    safeFireAndForget(() => adAnalytics.setCollectionEnabled(consent));
    safeFireAndForget(() => adAnalytics.setUserProperty("allow_personalized_ads", String(consent)));
  }, [consent]);
  return null;
}
