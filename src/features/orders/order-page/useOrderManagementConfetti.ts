import { OrderDeliveryStatus } from "@app/schema";
import { isToday } from "date-fns/isToday";
import { useLayoutEffect, useState } from "react";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { keyValueStore } from "@/platform/keyValueStore";
import type { OrderManagementQuery } from "./orderPage.generated";

const SEEN_ORDERS = "seenOrders";

type Order = OrderManagementQuery["order"];

const wasDeliveredToday = (order: Order) => {
  const times = order?.deliveries?.nodes.flatMap(({ deliveredAt }) => deliveredAt ?? []) ?? [];
  const latest = Math.max(...times.map((time) => Date.parse(time)).filter(Number.isFinite));
  return Number.isFinite(latest) && isToday(latest);
};

/** Whether to celebrate: once for each order, on the day that it came. */
export function useOrderManagementConfetti(order: Order | undefined) {
  const [phase, setPhase] = useState<"before" | "now" | "over">("before");
  const [isEnabled] = usePersistedState("confettiEnabled", { defaultValue: true });
  const id = order?.deliveryStatus === OrderDeliveryStatus.delivered ? order.id : undefined;
  const isDue = !!id && phase === "before" && wasDeliveredToday(order ?? null);
  useLayoutEffect(() => {
    if (!isDue) return;
    markAsSeen(id).then(
      (isNew) => isNew && setPhase("now"),
      // Nobody misses confetti that can't be remembered.
      () => undefined,
    );
  }, [id, isDue]);
  return { shouldShowConfetti: phase === "now" && isEnabled === true, endConfetti: () => setPhase("over") };
}

async function markAsSeen(id: string) {
  const seen: unknown = JSON.parse((await keyValueStore.getItem(SEEN_ORDERS)) ?? "[]");
  if (!Array.isArray(seen) || seen.includes(id)) return false;
  await keyValueStore.setItem(SEEN_ORDERS, JSON.stringify([...seen, id]));
  return true;
}
