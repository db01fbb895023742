import { createContext, useContext } from "react";
import type { PayAddressFragment } from "./payAddresses.generated";

export interface PayAddresses {
  /** Null while no answer is there, and for users without an account. */
  payAddresses: readonly PayAddressFragment[] | null;
  preferredAddress: PayAddressFragment | undefined;
  loading: boolean;
  fetchPayAddresses: () => Promise<unknown>;
  /** Rejects when the server didn't take it. */
  updatePreferredAddress: (id: string) => Promise<void>;
  /** Takes it out at once and puts it back when that fails. Rejects then. */
  deletePayAddress: (id: string) => Promise<void>;
  userHasPayAccount: boolean;
  /** Whether the user has an account with addresses is still to be answered. */
  isAccountLoading: boolean;
}

const nothing = async () => undefined;

export const PayAddressContext = createContext<PayAddresses>({
  payAddresses: null,
  preferredAddress: undefined,
  loading: false,
  fetchPayAddresses: nothing,
  updatePreferredAddress: nothing,
  deletePayAddress: nothing,
  userHasPayAccount: false,
  isAccountLoading: false,
});

/** The shipping addresses in the user's wallet. */
export const useUserPayAddresses = () => useContext(PayAddressContext);
