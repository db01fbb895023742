import { type Signal, signal } from "@preact/signals-react";
import { createContext, type ReactNode } from "react";
import { useConst } from "@/core/state/hooks";

export interface TovoCashOffersFilter {
  displayName: string;
  filterId: string;
}

const noFilter = (): Signal<TovoCashOffersFilter | null> => signal(null);

/** The filter chosen on the page of cash-reward offers; null until the user has chosen one. */
export const TovoCashOffersSelectedFilterContext = createContext(noFilter());

export function TovoCashOffersSelectedFilterProvider({ children }: { children: ReactNode }) {
  return (
    <TovoCashOffersSelectedFilterContext value={useConst(noFilter)}>
      {children}
    </TovoCashOffersSelectedFilterContext>
  );
}
