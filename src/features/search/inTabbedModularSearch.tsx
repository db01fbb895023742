import { createContext, type ReactNode, useContext } from "react";

const InTabbedModularSearchContext = createContext(false);

/** Around the search that stands in a tab beside the shopping agent's conversation. */
export const InTabbedModularSearchProvider = ({ children }: { children: ReactNode }) => (
  <InTabbedModularSearchContext value>{children}</InTabbedModularSearchContext>
);

export const useInTabbedModularSearch = () => useContext(InTabbedModularSearchContext);
