import { useCallback } from "react";
import { Keyboard } from "react-native";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { AddressValues } from "./addressFields";

export interface AddressSearch {
  /** The street that the form has. */
  initialText: string;
  countryCode?: string;
  /** The form has no fields yet for what the user would enter by hand. */
  isWholeFormHidden: boolean;
  /** Gets what the form is to hold. By hand that is the street alone, as far as it was typed. */
  onSelectAddress: (found: AddressValues, isByHand: boolean) => void;
}

/** Gives the function that opens the search for a form's address. */
export function useAutoComplete() {
  const { push } = useTovoNavigation();
  return useCallback(
    (search: AddressSearch) => {
      Keyboard.dismiss();
      push("AutoCompleteAddress", search);
    },
    [push],
  );
}
