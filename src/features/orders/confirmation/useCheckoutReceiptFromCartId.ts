import { CheckoutReceiptDocument } from "./cartOrder.generated";
import { usePollableQuery } from "./usePollableQuery";

const MAX_TRIES = 10;
/** Milliseconds: a late receipt has ten seconds to come, however short the pauses are that the server asks for. */
const PACE = 1000;

/** What a paid cart came to, for when its order can't be found. */
export function useCheckoutReceiptFromCartId(cartId: string | null | undefined) {
  const {
    data: checkoutReceipt,
    error,
    retry,
  } = usePollableQuery({
    query: CheckoutReceiptDocument,
    variables: { cartUuid: cartId ?? "" },
    pollableField: "checkoutReceipt",
    skip: !cartId,
    maxTries: MAX_TRIES,
    pace: PACE,
  });
  return { checkoutReceipt, hasError: !cartId || !!error, retry: cartId ? retry : undefined };
}
