import {
  dataSharingOptOutSignal,
  dataSharingQueryCompleted,
  jurisdictionQueryCompleted,
  jurisdictionSignal,
  logConsentDataFailure,
} from "@/analytics/consent";
import { useQuery } from "@/network/hooks/useQuery";
import { useAuthentication } from "@/network/session/authentication";
import { CurrentJurisdictionDocument, UserPrivacySettingsQueryDocument } from "./privacy.generated";

const options = { fetchPolicy: "cache-and-network", useDefaultErrorHandling: false } as const;

/**
 * Asks what the buyer consents to; buyer events wait for it. Mounted once, and draws nothing. `PrivacyProvider`
 * gives the answers to components. @useSignals
 */
export function ConsentQueries() {
  const { isLoggedIn } = useAuthentication();

  useQuery(CurrentJurisdictionDocument, {
    ...options,
    onCompleted: ({ currentJurisdiction }) => {
      if (!currentJurisdiction?.countryCode) return;
      jurisdictionSignal.value = currentJurisdiction.countryCode;
      jurisdictionQueryCompleted.value = true;
    },
    onError: (error) => {
      logConsentDataFailure("jurisdiction", error);
      jurisdictionQueryCompleted.value = true;
    },
  });

  useQuery(UserPrivacySettingsQueryDocument, {
    ...options,
    skip: !isLoggedIn.value,
    onCompleted: ({ userPrivacySettings }) => {
      if (!userPrivacySettings) return;
      dataSharingOptOutSignal.value = userPrivacySettings.dataSharingOptOut;
      dataSharingQueryCompleted.value = true;
    },
    onError: (error) => {
      logConsentDataFailure("dataSharingOptOut", error);
      dataSharingQueryCompleted.value = true;
    },
  });
  return null;
}
