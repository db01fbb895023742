import type { MoneyV2 } from "@/core/money";

interface TovoCash {
  /** Reads the latest balance whenever it is called. */
  getAvailableTovoCash: () => MoneyV2 | undefined;
}

// TODO(rewards): there is no balance.
/** The user's cash rewards; nothing outside their provider. */
export const useTovoCash = (): TovoCash | null => null;
