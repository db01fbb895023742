import { sharedSlot, useSharedState } from "@/core/state/sharedState";
import type { Country } from "./filtersState";

declare module "@/core/state/sharedState" {
  interface SharedSlots {
    shipsToCountry: Country | null | undefined;
  }
}

/** Where the user last chose to have products sent. Searches begin with it until the app is closed. */
export const useCountryInfo = () => useSharedState("shipsToCountry", undefined);

/** It is the choice of the user who leaves. */
export function forgetCountryInfo() {
  sharedSlot("shipsToCountry", undefined).value = undefined;
}
