import { createContext, useContext } from "react";

export interface StoreTypeahead {
  rezeId: string;
  /** The user has chosen a text to search for in the store. */
  onSearch: (query: string) => void;
  /** The typeahead has served: something else opens now. */
  onDone: () => void;
}

/** Stands around what a store suggests while the user types. */
export const StoreTypeaheadContext = createContext<StoreTypeahead | undefined>(undefined);

export const useStoreTypeahead = () => useContext(StoreTypeaheadContext);
