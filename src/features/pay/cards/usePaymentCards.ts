import { useEventBusConsumer } from "@/core/eventBus";
import { useQuery } from "@/network/hooks/useQuery";
import { PayPaymentCardsDocument } from "./paymentCardList.generated";

/** The cards in the user's wallet. */
export function usePaymentCards() {
  const { data, error, refetch } = useQuery(PayPaymentCardsDocument, {
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventId: "pay_payment_card_updated",
    observer: () => void refetch().catch(() => undefined),
  });
  return { cards: data && (data.payPaymentCards?.nodes ?? []), error, refetch };
}
