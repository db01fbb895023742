import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { isSame } from "@/core/lib/globalIds";
import { useActions } from "@/core/state/hooks";
import type { OrderArrivalFragment } from "./promise.generated";
import { getPromises } from "./promiseDates";
import { useFromTovoPromise } from "./useFromTovoPromise";
import { useTovoPromiseInfoSheet } from "./useTovoPromiseInfoSheet";

interface Props {
  order: Pick<OrderArrivalFragment, "id" | "reze" | "brandedPromises">;
  /** A link led here to claim. */
  isAskedFor?: boolean;
}

/** On a page about an order: opens the claim of a late one again when the user comes back with a payment card. */
export function ClaimReturn({ order, isAskedFor = false }: Props) {
  const { orderId: claimedId, setOrderId } = useFromTovoPromise();
  const { showClaimSheet } = useTovoPromiseInfoSheet();
  const isClaimed = isSame(claimedId, order.id);
  const isAsked = useRef(isAskedFor);
  const hasNewCard = useRef(false);

  useEventBusConsumer({
    eventId: "pay_payment_card_updated",
    observer: () => {
      hasNewCard.current = isClaimed;
    },
  });
  const { send } = useActions(() => ({
    comeBack() {
      // Of an order's page and its package's, the one that the user comes back to has the claim.
      const isWanted = isAsked.current || (isClaimed && hasNewCard.current);
      isAsked.current = false;
      hasNewCard.current = false;
      // Who has come back without a card wanted none.
      if (isClaimed) setOrderId(undefined);
      const brandedPromise = getPromises("ELIGIBLE", order).at(-1);
      if (!isWanted || !brandedPromise || !order.reze) return;
      showClaimSheet({ brandedPromise, orderId: order.id, brokerId: order.reze.id });
    },
  }));
  useFocusEffect(useCallback(() => send.comeBack(), [send]));
  return null;
}
