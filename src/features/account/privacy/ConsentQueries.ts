import { NetworkStatus } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import {
  dataSharingOptOutSignal,
  dataSharingQueryCompleted,
  jurisdictionQueryCompleted,
  jurisdictionSignal,
  logConsentDataFailure,
} from "@/analytics/consent";
import { useQuery } from "@/network/hooks/useQuery";
import { activitySync, isInEuropeanUnion } from "./PrivacyProvider";
import { CurrentJurisdictionDocument, UserPrivacySettingsQueryDocument } from "./privacy.generated";
import { refreshConsent } from "./savePrivacy";

const options = { fetchPolicy: "cache-and-network", useDefaultErrorHandling: false } as const;

/**
 * Asks what the user consents to; buyer events wait for the answers, and `PrivacyProvider` gives them to
 * components. Mounted anew for each user: a sign-out forgets the answers, and cancels queries that are underway.
 */
export function ConsentQueries() {
  const client = useApolloClient();
  const place = useQuery(CurrentJurisdictionDocument, {
    ...options,
    onError: (error) => {
      logConsentDataFailure("jurisdiction", error);
      jurisdictionQueryCompleted.value = true;
      void refreshConsent(client, CurrentJurisdictionDocument);
    },
  });
  const privacy = useQuery(UserPrivacySettingsQueryDocument, {
    ...options,
    onError: (error) => {
      logConsentDataFailure("dataSharingOptOut", error);
      dataSharingQueryCompleted.value = true;
      // Else what the user has opted out of would go on until the next start.
      void refreshConsent(client, UserPrivacySettingsQueryDocument);
    },
  });

  // Later answers count too, whoever asked for them. What an earlier run has saved doesn't.
  const jurisdiction = answerOf(place)?.currentJurisdiction;
  useEffect(() => {
    if (!jurisdiction?.countryCode) return;
    jurisdictionSignal.value = jurisdiction.countryCode;
    isInEuropeanUnion.value = jurisdiction.isMemberOfEuropeanUnion;
    jurisdictionQueryCompleted.value = true;
  }, [jurisdiction]);

  const settings = answerOf(privacy)?.userPrivacySettings;
  useEffect(() => {
    if (!settings) return;
    dataSharingOptOutSignal.value = settings.dataSharingOptOut;
    activitySync.value = settings.shoppingActivitySync;
    dataSharingQueryCompleted.value = true;
  }, [settings]);
  return null;
}

const answerOf = <Data>({ data, networkStatus }: { data?: Data; networkStatus: NetworkStatus }) =>
  networkStatus === NetworkStatus.ready ? data : undefined;
