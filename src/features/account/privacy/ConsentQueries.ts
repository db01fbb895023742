import {
  dataSharingOptOutSignal,
  dataSharingQueryCompleted,
  jurisdictionQueryCompleted,
  jurisdictionSignal,
  logConsentDataFailure,
} from "@/analytics/consent";
import { useQuery } from "@/network/hooks/useQuery";
import { isInEuropeanUnion } from "./PrivacyProvider";
import { CurrentJurisdictionDocument, UserPrivacySettingsQueryDocument } from "./privacy.generated";

const options = { fetchPolicy: "cache-and-network", useDefaultErrorHandling: false } as const;

/**
 * Asks what the user consents to; buyer events wait for the answers, and `PrivacyProvider` gives them to
 * components. Mounted anew for each user: a sign-out forgets the answers, and cancels queries that are underway.
 */
export function ConsentQueries() {
  useQuery(CurrentJurisdictionDocument, {
    ...options,
    onCompleted: ({ currentJurisdiction }) => {
      if (!currentJurisdiction?.countryCode) return;
      jurisdictionSignal.value = currentJurisdiction.countryCode;
      isInEuropeanUnion.value = currentJurisdiction.isMemberOfEuropeanUnion;
      jurisdictionQueryCompleted.value = true;
    },
    onError: (error) => {
      logConsentDataFailure("jurisdiction", error);
      jurisdictionQueryCompleted.value = true;
    },
  });

  useQuery(UserPrivacySettingsQueryDocument, {
    ...options,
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
