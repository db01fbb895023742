import { useEffect, useRef } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { adAnalytics } from "@/platform/adAnalytics";
import { consentDataReady, useDataPrivacySettings, useEventTrackingEnabled } from "../consent";

/**
 * Lets the ad platform collect as far as the user's consent goes. A new installation collects nothing until then, and
 * the phone remembers the switch between runs.
 */
export function AdCollectionConsent() {
  const isEnabled = useEventTrackingEnabled();
  const isChoiceKnown = useDataPrivacySettings().dataSharingOptOutStatus !== undefined;
  const consent = consentDataReady.value ? isEnabled : undefined;
  const isSet = useRef(false);
  useEffect(() => {
    // After a sign-out nothing is switched on until the next user's choice is known.
    if (consent === undefined || (consent && isSet.current && !isChoiceKnown)) return;
    isSet.current = true;
    safeFireAndForget(() => adAnalytics.setCollectionEnabled(consent));
    safeFireAndForget(() => adAnalytics.setUserProperty("allow_personalized_ads", String(consent)));
  }, [consent, isChoiceKnown]);
  return null;
}
