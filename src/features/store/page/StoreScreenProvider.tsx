import type { ReactNode } from "react";
import { StoreScreenContext } from "./context";
import { useStorePage } from "./useStorePage";

/** Around everything on the page of the store that the route names. */
export const StoreScreenProvider = ({ children }: { children: ReactNode }) => (
  <StoreScreenContext value={useStorePage()}>{children}</StoreScreenContext>
);
