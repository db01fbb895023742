import { type ReactNode, useMemo } from "react";
import { DataPrivacyContext, JurisdictionContext } from "@/analytics/consent";
import { useQuery } from "@/network/hooks/useQuery";
import { CurrentJurisdictionDocument, UserPrivacySettingsQueryDocument } from "./privacy.generated";

/** What `ConsentQueries` has found out, for every component that sends something only with consent. */
export function PrivacyProvider({ children }: { children: ReactNode }) {
  const { data: place } = useQuery(CurrentJurisdictionDocument, { fetchPolicy: "cache-only" });
  const { data: choice } = useQuery(UserPrivacySettingsQueryDocument, { fetchPolicy: "cache-only" });

  const jurisdiction = useMemo(
    () => ({
      countryCode: place?.currentJurisdiction?.countryCode,
      isMemberOfEuropeanUnion: place?.currentJurisdiction?.isMemberOfEuropeanUnion,
    }),
    [place],
  );
  const settings = useMemo(
    () => ({
      // TODO(data privacy): the sync of the shopping activity.
      shoppingActivitySyncStatus: undefined,
      setShoppingActivitySyncStatus: async () => undefined,
      dataSharingOptOutStatus: choice?.userPrivacySettings?.dataSharingOptOut,
    }),
    [choice],
  );
  return (
    <JurisdictionContext value={jurisdiction}>
      <DataPrivacyContext value={settings}>{children}</DataPrivacyContext>
    </JurisdictionContext>
  );
}
