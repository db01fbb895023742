import { useApolloClient } from "@apollo/client/react";
import type { MailingAddressInput, PaymentCardAddRequestOrigin } from "@app/schema";
import { useMemo, useRef } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { type FormattedUserErrors, formatUserErrors } from "@/core/lib/userErrors";
import { useIdempotentAddAddress } from "@/features/pay/addresses/useIdempotentAddAddress";
import { markCardAsNew } from "@/features/pay/card-pictures/useNewlyAddedCardAnimatedStyle";
import { PayPaymentCardsDocument } from "@/features/pay/cards/paymentCardList.generated";
import { ThreeDSWebViewScreenStatus, useThreeDSecure } from "@/features/pay/three-d-secure/useThreeDSecure";
import { type LastTry, makeChange } from "@/network/changes/makeChange";
import {
  PayPaymentCardAddDocument,
  type PayPaymentCardAddMutation,
  PayPaymentCardCompleteVerificationAndVaultDocument,
} from "./paymentCards.generated";

interface PaymentCardSubmission {
  billingAddress: MailingAddressInput;
  /** From the vault. */
  cardToken: string;
  origin?: PaymentCardAddRequestOrigin;
}

type AddedCard =
  /** The wallet has the card. */
  | { status: "added"; cardId: string }
  /** The user has left their bank's question. */
  | { status: "canceled" }
  /** With what the server has against the card or an address. */
  | { status: "refused"; errors?: FormattedUserErrors };

type CardPayload = Pick<
  NonNullable<PayPaymentCardAddMutation["payPaymentCardAdd"]>,
  "payPaymentCard" | "userErrors"
>;

/**
 * Puts a card into the wallet, and before it the address that makes the wallet's account, if the user has none yet.
 * Rejects when a request fails; then the same token can be sent again.
 */
export function useAddPaymentCard({ newAddress }: { newAddress?: MailingAddressInput } = {}) {
  const client = useApolloClient();
  const addAddress = useIdempotentAddAddress();
  const { authenticate } = useThreeDSecure();
  /** The bank's question that the user has answered, while nobody knows what the server made of it. */
  const verified = useRef<{ cardToken: string; verificationId: string }>(undefined);
  const last = useRef<LastTry<AddedCard>>({});

  return useMemo(() => {
    /** The wallet tells whether a card was added that had no answer. Sent again, its token may be used up. */
    function addOnce(submission: PaymentCardSubmission): Promise<AddedCard> {
      const question = { query: PayPaymentCardsDocument, variables: {} };
      let known: readonly string[] | undefined;
      return makeChange(client, {
        async send() {
          const before = await client
            .query({ ...question, fetchPolicy: "network-only" })
            .catch(() => undefined);
          known = before?.data?.payPaymentCards?.nodes.map(({ id }) => id);
          return addCard(submission);
        },
        question,
        find({ payPaymentCards }) {
          const found = known && payPaymentCards?.nodes.find(({ id }) => !known?.includes(id));
          return found && { status: "added", cardId: found.id };
        },
        once: { wish: submission.cardToken, last: last.current },
      });
    }

    async function addCard(submission: PaymentCardSubmission): Promise<AddedCard> {
      const { cardToken, billingAddress, origin } = submission;
      // After a lost answer the user isn't asked again.
      if (verified.current?.cardToken === cardToken) return complete(submission, verified.current);
      const { data } = await client.mutate({
        mutation: PayPaymentCardAddDocument,
        variables: { cardToken, billingAddress, origin },
        // The cache is saved on the phone, and the answer can hold the way into the bank's question.
        fetchPolicy: "no-cache",
      });
      const { threeDSecureAuthenticationRequest: challenge, ...answer } = data?.payPaymentCardAdd ?? {};
      const { redirectUrl, verificationId } = challenge ?? {};
      if (!redirectUrl || !verificationId) return resultOf(answer as CardPayload);

      const status = await authenticate({ webViewUrl: redirectUrl });
      if (status === ThreeDSWebViewScreenStatus.CANCEL) return { status: "canceled" };
      verified.current = { cardToken, verificationId };
      return complete(submission, verified.current);
    }

    async function complete(
      { billingAddress, origin }: PaymentCardSubmission,
      { verificationId }: { verificationId: string },
    ) {
      const { data } = await client.mutate({
        mutation: PayPaymentCardCompleteVerificationAndVaultDocument,
        variables: { verificationId, billingAddress, origin },
        fetchPolicy: "no-cache",
      });
      verified.current = undefined;
      return resultOf(data?.payPaymentCardCompleteVerificationAndVault);
    }

    return {
      async submit(submission: PaymentCardSubmission): Promise<AddedCard> {
        if (newAddress) {
          const { userErrors, payAddress } = await addAddress(newAddress);
          if (userErrors.length || !payAddress) return refusal(userErrors);
        }
        const result = await addOnce(submission);
        if (result.status === "added") {
          markCardAsNew(result.cardId);
          produceEventBusEvent("pay_payment_card_updated");
        }
        return result;
      },
    };
  }, [client, addAddress, authenticate, newAddress]);
}

const refusal = (userErrors: Parameters<typeof formatUserErrors>[0]): AddedCard => ({
  status: "refused",
  errors: formatUserErrors(userErrors),
});

/** Only a card in the wallet is a success, and not the lack of complaints. */
const resultOf = (answer: CardPayload | null | undefined): AddedCard =>
  answer?.payPaymentCard && !answer.userErrors?.length
    ? { status: "added", cardId: answer.payPaymentCard.id }
    : refusal(answer?.userErrors);
