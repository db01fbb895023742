import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { inTurn } from "@/core/lib/inTurn";
import { useActions } from "@/core/state/hooks";
import { mapAddressToAddressInput } from "@/features/pay/addresses/formatAddress";
import type { PayPaymentCardsQuery } from "@/features/pay/cards/paymentCardList.generated";
import { useToast } from "@/shared/components/toast/useToast";
import { PaymentCardUpdateDocument } from "./paymentCardUpdate.generated";

export type SavedCard = NonNullable<PayPaymentCardsQuery["payPaymentCards"]>["nodes"][number];

// The server keeps what comes last.
const saveInTurn = inTurn();

/** The server takes changes of a card only with its address. */
export const addressInputOf = ({ billingAddress }: SavedCard) =>
  billingAddress ? mapAddressToAddressInput(billingAddress) : undefined;

/** Gives what says whether a card tells stores who pays. The user hears of it when the server hasn't taken that. */
export function useUpdateRetailSetting() {
  const client = useApolloClient();
  const { showError, showErrorWithNetworkCheck } = useToast();

  async function update(card: SavedCard, isEnabled: boolean) {
    const address = addressInputOf(card);
    if (!address) return;
    try {
      const { data } = await client.mutate({
        mutation: PaymentCardUpdateDocument,
        variables: { cardId: card.id, address, retailCardBuyerIdentificationEnabled: isEnabled },
      });
      const { payPaymentCard, userErrors } = data?.payPaymentCardUpdate ?? {};
      if (userErrors?.length || !payPaymentCard) {
        bugsnag.warn(new Error(`Unhandled UpdatePaymentCard userErrors: ${JSON.stringify(userErrors)}`));
        return showError();
      }
    } catch {
      showErrorWithNetworkCheck();
    }
    // Also after a failure: without an answer it may have been taken all the same.
    produceEventBusEvent("pay_payment_card_updated");
  }

  return useActions(() => ({
    updateRetailSetting: (card: SavedCard, isEnabled: boolean) => saveInTurn(() => update(card, isEnabled)),
  })).send.updateRetailSetting;
}
