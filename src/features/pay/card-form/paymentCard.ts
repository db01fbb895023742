import { createContext, useContext } from "react";
import type { CardEntries } from "./cardErrors";

/** What the user has typed. It is never stored, logged or reported, and only the vault gets it. */
export interface PaymentCardState {
  /** Digits alone, as are the next two. */
  number: string;
  expiry: string;
  cvc: string;
  name: string;
}
export type CardField = keyof PaymentCardState;

export const emptyCard: PaymentCardState = { number: "", expiry: "", cvc: "", name: "" };

interface PaymentCardActions {
  change: (field: CardField, text: string) => void;
  /** Leaves the card with the vault. Rejects when that can't be reached. */
  deposit: () => Promise<{ token: string } | { fields: CardEntries }>;
  /** Once it is in the wallet. */
  forget: () => void;
}

const nothing: PaymentCardActions = {
  change: () => undefined,
  deposit: async () => ({ fields: {} }),
  forget: () => undefined,
};

export const PaymentCardContext = createContext<readonly [PaymentCardState, PaymentCardActions]>([
  emptyCard,
  nothing,
]);

/** The card being entered, and what can be done with it. */
export const usePaymentCard = () => useContext(PaymentCardContext);
