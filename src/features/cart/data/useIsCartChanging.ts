import { useCarts } from "@/shop/cart/carts";
import type { Cart } from "./cart";
import { hasWaitingChoice } from "./quantityChoices";

/**
 * For buttons that pay a cart as it was a while ago: what is on its way into it now, or out of it, must be in the
 * checkout too.
 */
export function useIsCartChanging({ reze, lines }: Cart) {
  const { cartForStore } = useCarts();
  return !!cartForStore(reze.id)?.loading || hasWaitingChoice(lines);
}
