import { createContext, useContext } from "react";
import type { MoneyV2 } from "@/core/money";

interface TovoCash {
  /** Reads the latest balance whenever it is called. */
  getAvailableTovoCash: () => MoneyV2 | undefined;
}

export const TovoCashContext = createContext<TovoCash | null>(null);

/** The user's cash, for who reports it and needn't draw it anew; nothing outside their provider. */
export const useTovoCash = () => useContext(TovoCashContext);
