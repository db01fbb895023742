import { createContext, useContext } from "react";
import { makeMutable, type SharedValue } from "react-native-reanimated";

interface AccordionState {
  /** For animations. */
  isExpanded: SharedValue<boolean>;
  /** The same for what is drawn anew. */
  isOpen: boolean;
}

export const AccordionContext = createContext<AccordionState>({
  isExpanded: makeMutable(false),
  isOpen: false,
});

/** Outside an accordion it is closed. */
export const useAccordionContext = () => useContext(AccordionContext);
