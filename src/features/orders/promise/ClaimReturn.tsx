import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { isSame } from "@/core/lib/globalIds";
import { useActions } from "@/core/state/hooks";
import { getTovoPromisePrediction } from "@/features/orders/reports/brandedPromises";
import type { OrderArrivalFragment } from "./promise.generated";
import { useFromTovoPromise } from "./useFromTovoPromise";
import { useTovoPromiseInfoSheet } from "./useTovoPromiseInfoSheet";

interface Props {
  order: Pick<OrderArrivalFragment, "id" | "reze" | "brandedPromises">;
  /** A link led here to claim. */
  isAskedFor?: boolean;
}

/** On an order's page: opens the claim of a late order again when the user comes back with a payment card. */
export function ClaimReturn({ order, isAskedFor = false }: Props) {
  const { orderId: claimedId, setOrderId } = useFromTovoPromise();
  const { showClaimSheet } = useTovoPromiseInfoSheet();
  const isWanted = useRef(isAskedFor);
  const isClaimed = isSame(claimedId, order.id);

  useEventBusConsumer({
    eventId: "pay_payment_card_updated",
    observer: () => {
      if (isClaimed) isWanted.current = true;
    },
  });
  const { send } = useActions(() => ({
    comeBack() {
      // Who has come back without a card wanted none.
      if (isClaimed) setOrderId(undefined);
      if (!isWanted.current) return;
      isWanted.current = false;
      const brandedPromise = getTovoPromisePrediction(order.brandedPromises);
      if (brandedPromise?.status !== "ELIGIBLE" || !order.reze) return;
      showClaimSheet({ brandedPromise, orderId: order.id, brokerId: order.reze.id });
    },
  }));
  useFocusEffect(useCallback(() => send.comeBack(), [send]));
  return null;
}
