import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { inTurn } from "@/core/lib/inTurn";
import { useActions } from "@/core/state/hooks";
import { mapAddressToAddressInput } from "@/features/pay/addresses/formatAddress";
import {
  PayPaymentCardsDocument,
  type PayPaymentCardsQuery,
} from "@/features/pay/cards/paymentCardList.generated";
import { makeChange } from "@/network/changes/makeChange";
import { useToast } from "@/shared/components/toast/useToast";
import { PaymentCardUpdateDocument, type PaymentCardUpdateMutation } from "./paymentCardUpdate.generated";

export type SavedCard = NonNullable<PayPaymentCardsQuery["payPaymentCards"]>["nodes"][number];
type Payload = PaymentCardUpdateMutation["payPaymentCardUpdate"] | undefined;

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
      const payload = await makeChange(client, {
        async send(): Promise<Payload> {
          const variables = { cardId: card.id, address, retailCardBuyerIdentificationEnabled: isEnabled };
          const { data } = await client.mutate({ mutation: PaymentCardUpdateDocument, variables });
          return data?.payPaymentCardUpdate;
        },
        question: { query: PayPaymentCardsDocument, variables: {} },
        find({ payPaymentCards }) {
          const payPaymentCard = payPaymentCards?.nodes.find(({ id }) => id === card.id);
          const isTaken = !!payPaymentCard?.paymentCard?.retailCardBuyerIdentificationEnabled === isEnabled;
          return payPaymentCard && isTaken ? { payPaymentCard, userErrors: [] } : undefined;
        },
      });
      if (payload?.userErrors.length || !payload?.payPaymentCard) {
        const refusals = JSON.stringify(payload?.userErrors);
        bugsnag.warn(new Error(`Unhandled UpdatePaymentCard userErrors: ${refusals}`));
        return showError();
      }
    } catch {
      return showErrorWithNetworkCheck();
    }
    produceEventBusEvent("pay_payment_card_updated");
  }

  return useActions(() => ({
    updateRetailSetting: (card: SavedCard, isEnabled: boolean) => saveInTurn(() => update(card, isEnabled)),
  })).send.updateRetailSetting;
}
