import type { MailingAddressInput, PaymentCardAddRequestOrigin } from "@app/schema";
import { useRef, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { useOneAtATime } from "@/core/state/useOneAtATime";
import { useToast } from "@/shared/components/toast/useToast";
import {
  addCardToPayAccountErrors,
  type CardEntries,
  type CardErrors,
  localPaymentCardErrors,
} from "./cardErrors";
import { type PaymentCardState, usePaymentCard } from "./paymentCard";
import { useAddPaymentCard } from "./useAddPaymentCard";
import type { PaymentCardInfo } from "./usePaymentCardInfo";

interface Options {
  /** Goes into the wallet first, if it isn't there. */
  newAddress?: MailingAddressInput;
  /** What the card is for: the server doesn't take every kind for loans with interest. */
  origin?: PaymentCardAddRequestOrigin;
  onAdded: (billingAddress: MailingAddressInput) => void;
  /** What the server has against the billing address, by field. */
  onAddressErrors: (errors: { [field: string]: unknown }) => void;
}

/** Saves the entered card in the wallet, and keeps what is wrong with it for the form. */
export function useSaveCard({ newAddress, origin, onAdded, onAddressErrors }: Options) {
  const [card, { deposit, forget }] = usePaymentCard();
  const { submit } = useAddPaymentCard({ newAddress });
  const { showError, showErrorWithNetworkCheck } = useToast();
  const [errors, setErrors] = useState<CardErrors>({});
  const [refusals, setRefusals] = useState(0);
  const { isBusy: isSaving, run } = useOneAtATime();
  /** The server may have added the card though its answer was lost. The same token adds it only once. */
  const unanswered = useRef<{ card: PaymentCardState; cardToken: string }>(undefined);

  const showErrors = (found: CardErrors) => {
    setErrors(found);
    setRefusals((last) => last + 1);
  };

  const { send } = useActions(() => ({
    /** A change of the card settles that its token was refused. */
    updateErrors: (paymentCard: CardEntries) => setErrors(({ throttle }) => ({ throttle, paymentCard })),

    /** Whether the card can be sent, as far as the phone can tell. If not, the form says why. */
    checkCard({ rezeContext }: PaymentCardInfo) {
      const paymentCard = localPaymentCardErrors(card);
      const isReady = !Object.keys(paymentCard).length && rezeContext?.cardSupported !== false;
      if (isReady) setErrors({});
      else showErrors({ paymentCard });
      return isReady;
    },

    saveCard: (billingAddress: MailingAddressInput) =>
      run(async () => {
        try {
          await send.depositAndAdd(billingAddress);
        } catch (error) {
          bugsnag.warn(error);
          showErrorWithNetworkCheck();
        }
      }),

    async depositAndAdd(billingAddress: MailingAddressInput) {
      if (unanswered.current?.card !== card) {
        const answer = await deposit();
        if ("fields" in answer) return showErrors({ paymentCard: answer.fields });
        unanswered.current = { card, cardToken: answer.token };
      }
      const { cardToken } = unanswered.current;
      const result = await submit({ billingAddress, cardToken, origin });
      unanswered.current = undefined;
      if (result.status === "canceled") return;
      if (result.status === "added") {
        forget();
        return onAdded(billingAddress);
      }
      const refusal = addCardToPayAccountErrors(result.errors);
      if (!refusal) return showError();
      const { address, phone, paymentCard, cardToken: tokenError, throttle } = refusal;
      if (paymentCard || tokenError || throttle) {
        showErrors({ paymentCard: paymentCard as CardEntries, cardToken: tokenError, throttle });
      }
      if (address || phone) onAddressErrors({ phone, ...(address as { [field: string]: unknown }) });
    },
  }));
  return { errors, refusals, isSaving, ...send };
}
