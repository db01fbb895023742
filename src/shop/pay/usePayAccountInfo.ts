import { useApolloClient } from "@apollo/client/react";
import { useMemo } from "react";
import { PayPhoneNumberDocument, PaySavedDetailsDocument } from "./payAccountInfo.generated";

/** What the wallet holds at the moment: each call asks the server, keeps nothing, and rejects when that fails. */
export function usePayAccountInfo() {
  const client = useApolloClient();
  return useMemo(
    () => ({
      async currentPhoneNumber() {
        const { data } = await client.query({ query: PayPhoneNumberDocument, fetchPolicy: "no-cache" });
        if (!data?.currentUser?.userStatus) throw new Error("The wallet's phone number didn't come");
        return data.currentUser.userStatus.phone;
      },
      async currentPaySaved() {
        const { data } = await client.query({ query: PaySavedDetailsDocument, fetchPolicy: "no-cache" });
        const { payPaymentCards, payAddresses, payUserStatus } = data ?? {};
        // Whoever has a wallet would be asked for all of it again.
        if (!payPaymentCards || !payAddresses) throw new Error("The wallet's details didn't come");
        return {
          paymentCards: payPaymentCards.nodes,
          shippingAddresses: payAddresses.nodes,
          status: payUserStatus?.status,
        };
      },
    }),
    [client],
  );
}
