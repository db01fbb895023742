import { CartOrderDocument } from "./cartOrder.generated";
import { usePollableQuery } from "./usePollableQuery";

/** Waits for the order that a paid cart becomes. */
export function useCartOrderFromCartId(cartId: string | null | undefined, skip = false) {
  const isIdle = skip || !cartId;
  const { data: cartOrder, error } = usePollableQuery({
    query: CartOrderDocument,
    variables: { cartId: cartId ?? "" },
    pollableField: "cartOrder",
    skip: isIdle,
  });
  return { cartOrder, error, loading: !isIdle && !cartOrder && !error };
}
