import { computed, signal } from "@preact/signals-react";
import type { ReactNode } from "react";
import {
  DataPrivacyContext,
  type DataPrivacySettings,
  dataSharingOptOutSignal,
  type Jurisdiction,
  JurisdictionContext,
  jurisdictionSignal,
} from "@/analytics/consent";

export const isInEuropeanUnion = signal<boolean | null | undefined>(undefined);

const jurisdiction = computed<Jurisdiction>(() => ({
  countryCode: jurisdictionSignal.value,
  isMemberOfEuropeanUnion: isInEuropeanUnion.value,
}));

const settings = computed<DataPrivacySettings>(() => ({
  dataSharingOptOutStatus: dataSharingOptOutSignal.value,
  // TODO(account): the sync of the shopping activity.
  shoppingActivitySyncStatus: undefined,
  setShoppingActivitySyncStatus: async () => undefined,
}));

/** For every component that sends something only with consent. What it gives, `ConsentQueries` finds out. */
export const PrivacyProvider = ({ children }: { children: ReactNode }) => (
  <JurisdictionContext value={jurisdiction.value}>
    <DataPrivacyContext value={settings.value}>{children}</DataPrivacyContext>
  </JurisdictionContext>
);
