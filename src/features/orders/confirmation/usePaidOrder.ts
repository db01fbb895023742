import { PaidOrderDocument } from "./confirmation.generated";
import { useCartOrderFromCartId } from "./useCartOrderFromCartId";
import { usePollableQuery } from "./usePollableQuery";

interface Options {
  cartId?: string | null;
  /** For checkouts that came from no cart. */
  corvaneOrderId?: string;
  skip: boolean;
}

/** Waits for the order that a paid checkout becomes. */
export function usePaidOrder({ cartId, corvaneOrderId, skip }: Options) {
  const byCart = useCartOrderFromCartId(cartId, skip);
  const byId = usePollableQuery({
    query: PaidOrderDocument,
    variables: { corvaneOrderId: corvaneOrderId ?? "" },
    pollableField: "orderByCorvaneOrderId",
    skip: skip || !!cartId || !corvaneOrderId,
    pace: 500,
    maxTries: 10,
  });
  const order = cartId ? byCart.cartOrder : byId.data;
  const error = cartId ? byCart.error : byId.error;
  const canBeFound = !!(cartId || corvaneOrderId);
  return {
    order: skip ? undefined : order,
    /** There is no order to wait for any more, though it may have been placed. */
    hasFailed: !skip && !order && (!canBeFound || !!error),
  };
}
