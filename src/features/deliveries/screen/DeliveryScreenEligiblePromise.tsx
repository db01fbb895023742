import { ClaimReturn } from "@/features/orders/promise/ClaimReturn";
import { PromiseHeading } from "@/features/orders/promise/PromiseHeading";
import { getPromiseDate, getPromises } from "@/features/orders/promise/promiseDates";
import type { DeliveryPromiseFragment } from "./delivery.generated";

/** Offers the buyer what a package is worth that came later than promised. */
export function DeliveryScreenEligiblePromise({
  delivery: { order },
}: {
  delivery: DeliveryPromiseFragment;
}) {
  const promise = getPromises("ELIGIBLE", order).at(-1);
  if (!order?.reze || !promise) return null;
  return (
    <>
      <PromiseHeading
        promise={promise}
        orderId={order.id}
        brokerId={order.reze.id}
        date={getPromiseDate("ELIGIBLE", order)?.date}
      />
      <ClaimReturn order={order} />
    </>
  );
}
