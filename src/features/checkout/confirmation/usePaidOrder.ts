import { useQuery } from "@/network/hooks/useQuery";
import { PaidOrderDocument } from "./confirmation.generated";
import { useCartOrderFromCartId } from "./useCartOrderFromCartId";

interface Options {
  cartId?: string | null;
  /** For checkouts that came from no cart. */
  corvaneOrderId?: string;
  skip: boolean;
}

/** Waits for the order that a paid checkout becomes. */
export function usePaidOrder({ cartId, corvaneOrderId, skip }: Options) {
  const fromCart = useCartOrderFromCartId(cartId, skip);
  const hasId = !cartId && !!corvaneOrderId;
  const { data, error, loading } = useQuery(PaidOrderDocument, {
    variables: { corvaneOrderId: corvaneOrderId ?? "" },
    skip: skip || !hasId,
    useDefaultErrorHandling: false,
  });
  const order = cartId ? fromCart.cartOrder : data?.orderByCorvaneOrderId;
  return {
    order: skip ? undefined : (order ?? undefined),
    /** There is no order to wait for any more, though it may have been placed. */
    hasFailed: !skip && !order && !(cartId ? !fromCart.error : loading && !error),
  };
}
