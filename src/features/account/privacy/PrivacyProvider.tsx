import { useApolloClient } from "@apollo/client/react";
import type { ShoppingActivitySync } from "@app/schema";
import { computed, signal, useComputed } from "@preact/signals-react";
import type { ReactNode } from "react";
import {
  DataPrivacyContext,
  type DataPrivacySettings,
  dataSharingOptOutSignal,
  type Jurisdiction,
  JurisdictionContext,
  jurisdictionSignal,
} from "@/analytics/consent";
import { useActions } from "@/core/state/hooks";
import { saveActivitySync } from "./savePrivacy";

export const isInEuropeanUnion = signal<boolean | null | undefined>(undefined);
/** Null where it is not offered. */
export const activitySync = signal<ShoppingActivitySync | null | undefined>(undefined);

const jurisdiction = computed<Jurisdiction>(() => ({
  countryCode: jurisdictionSignal.value,
  isMemberOfEuropeanUnion: isInEuropeanUnion.value,
}));

/** For every component that sends something only with consent. What it gives, `ConsentQueries` finds out. */
export function PrivacyProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { send } = useActions(() => ({
    save: (isEnabled: boolean) => saveActivitySync(client, isEnabled),
  }));
  const settings = useComputed<DataPrivacySettings>(() => ({
    dataSharingOptOutStatus: dataSharingOptOutSignal.value,
    shoppingActivitySyncStatus: activitySync.value,
    setShoppingActivitySyncStatus: send.save,
  }));
  return (
    <JurisdictionContext value={jurisdiction.value}>
      <DataPrivacyContext value={settings.value}>{children}</DataPrivacyContext>
    </JurisdictionContext>
  );
}
