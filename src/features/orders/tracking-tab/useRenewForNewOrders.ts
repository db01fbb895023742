import { useEffect, useRef } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { sleep } from "@/core/lib/sleep";
import { BRING_ORDERS_LATER } from "@/features/orders/data/ordersToCome";

/** Milliseconds before each try. */
const PAUSES = [1000, 2000, 4000, 8000, 16_000];

/** Brings the feed up to date for a while after a mailbox was connected, as the orders list polls then. */
export function useRenewForNewOrders(renew: () => Promise<void>) {
  const latest = useRef(0);
  useEffect(
    () => () => {
      latest.current += 1;
    },
    [],
  );
  useEventBusConsumer({
    eventIds: BRING_ORDERS_LATER,
    async observer() {
      latest.current += 1;
      const own = latest.current;
      for (const pause of PAUSES) {
        await sleep(pause);
        if (own !== latest.current) return;
        await renew();
      }
    },
  });
}
