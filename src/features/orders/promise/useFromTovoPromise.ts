import { useSharedState } from "@/core/state/sharedState";

/** The order whose promise the user was claiming when they left to add a card. */
export function useFromTovoPromise() {
  const { value: orderId, setValue: setOrderId } = useSharedState("fromTovoPromise", undefined);
  return { orderId, setOrderId };
}
