import type { TovoCashIncentive } from "@/features/feed/serverTypes";
import type { CartLineInfoFragment, CartNodeFragment } from "@/shop/cart/cart.generated";
import type { CartsQuery } from "./cart.generated";
import { warningTexts } from "./warningTexts";

/** Points: the width in which the pictures of lines are asked for. */
export const CART_ITEM_IMAGE_WIDTH = 64;

export const DEFAULT_CART_LIST_VARIABLES = { first: 20 };

export type CartOffer = NonNullable<CartNodeFragment["offers"]>[number];
export type CartRecommendation = NonNullable<CartNodeFragment["recommendations"]>[number];
type CartStore = NonNullable<CartNodeFragment["reze"]>;

export interface CartLine extends CartLineInfoFragment {
  /** Its quantity is being set. */
  metadata: { loading: boolean };
}

/** What the user has chosen from one store. */
export interface Cart extends Omit<CartNodeFragment, "lines" | "reze" | "warnings"> {
  reze: CartStore;
  lines: readonly CartLine[];
  /** To be shown after something was added. */
  warnings: readonly string[];
  incentive: TovoCashIncentive | null | undefined;
  /** A checkout is being made of it, or a product is on its way into it. */
  loading: boolean;
}

interface BusyState {
  loading: boolean;
  lineItemLoading: (lineId: string) => boolean;
}

export function cartNodeToCart(
  node: CartNodeFragment,
  { loading, lineItemLoading }: BusyState,
): Cart | undefined {
  const { reze, lines, warnings } = node;
  if (!reze) return undefined;
  return {
    ...node,
    reze,
    lines: (lines?.nodes ?? []).map((line) => ({ ...line, metadata: { loading: lineItemLoading(line.id) } })),
    warnings: warningTexts(warnings),
    incentive: reze.tovoCashIncentive,
    loading,
  };
}

export const calculateTotalCartProductsCount = (data: CartsQuery | undefined) =>
  (data?.carts?.nodes ?? []).reduce((sum, { totalQuantity }) => sum + (totalQuantity ?? 0), 0);
