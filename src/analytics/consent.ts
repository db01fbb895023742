import { CountryCode } from "@app/schema";
import { computed, signal } from "@preact/signals-react";
import { createContext, useContext } from "react";
import { Platform } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";

/** Where the privacy law asks for consent before marketing. */
export const GDPR_COUNTRY_CODES: readonly CountryCode[] = [
  CountryCode.AT,
  CountryCode.BE,
  CountryCode.BG,
  CountryCode.HR,
  CountryCode.CY,
  CountryCode.CZ,
  CountryCode.DK,
  CountryCode.EE,
  CountryCode.FI,
  CountryCode.FR,
  CountryCode.DE,
  CountryCode.GR,
  CountryCode.HU,
  CountryCode.IS,
  CountryCode.IE,
  CountryCode.IT,
  CountryCode.LV,
  CountryCode.LI,
  CountryCode.LT,
  CountryCode.LU,
  CountryCode.MT,
  CountryCode.NL,
  CountryCode.NO,
  CountryCode.PL,
  CountryCode.PT,
  CountryCode.RO,
  CountryCode.SI,
  CountryCode.SK,
  CountryCode.ES,
  CountryCode.SE,
  CountryCode.CH,
  CountryCode.GB,
];

export const jurisdictionSignal = signal<CountryCode | undefined>(undefined);

/**
 * The signed-in user's choice. A change of user empties it, so whoever provides the next one's answer writes it
 * even when it equals the last one. Only an exact false lets their data be sold.
 */
export const dataSharingOptOutSignal = signal<boolean | null | undefined>(undefined);

// An answer came in, or failed. These never go back to false.
export const jurisdictionQueryCompleted = signal(false);
export const dataSharingQueryCompleted = signal(false);

/** Nothing while the country is unknown. */
export const jurisdictionAllowed = computed(() =>
  jurisdictionSignal.value ? !GDPR_COUNTRY_CODES.includes(jurisdictionSignal.value) : undefined,
);

export const consentDataReady = computed(
  () => jurisdictionQueryCompleted.value && dataSharingQueryCompleted.value,
);

/** Reports why an answer about consent is missing. What depends on it counts as withheld. */
export function logConsentDataFailure(source: "jurisdiction" | "dataSharingOptOut", error: Error) {
  const message = `[BuyerEvents] Failed to retrieve ${source} consent data: ${error.message}`;
  bugsnag.warn(error, (report) => report.addMetadata("BuyerEvents", { source, message }));
}

export interface DataPrivacySettings {
  shoppingActivitySyncStatus: string | null | undefined;
  /** Answers whether the server has taken it. Never fails. */
  setShoppingActivitySyncStatus: (isEnabled: boolean) => Promise<boolean>;
  /** Nothing until the settings are loaded. */
  dataSharingOptOutStatus: boolean | null | undefined;
}
export const DataPrivacyContext = createContext<DataPrivacySettings | null>(null);

export interface Jurisdiction {
  countryCode: CountryCode | null | undefined;
  isMemberOfEuropeanUnion: boolean | null | undefined;
}
export const JurisdictionContext = createContext<Jurisdiction | null>(null);

export function useDataPrivacySettings() {
  const settings = useContext(DataPrivacyContext);
  if (!settings) throw new Error("useDataPrivacySettings must be used within a DataPrivacyProvider");
  return settings;
}

export function useJurisdiction() {
  const jurisdiction = useContext(JurisdictionContext);
  if (!jurisdiction) throw new Error("useJurisdiction must be used within a JurisdictionProvider");
  return jurisdiction;
}

/** Whether ad analytics and merchants' own events may be sent. An opt-out not yet known does not hinder them. */
export function useEventTrackingEnabled() {
  const { dataSharingOptOutStatus } = useDataPrivacySettings();
  const { countryCode } = useJurisdiction();
  const isInNorthAmerica = countryCode === CountryCode.US || countryCode === CountryCode.CA;
  return dataSharingOptOutStatus !== true && isInNorthAmerica && Platform.OS !== "web";
}
