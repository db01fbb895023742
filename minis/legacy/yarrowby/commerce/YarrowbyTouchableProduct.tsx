/*
 * Wraps any content so that a press opens the given product in the app, passing along the show's
 * discount code and an attribution made of the environment and the sale.
 */
import { Touchable, useTovoActions } from "@app/minis-legacy-sdk";
import type { ReactNode } from "react";
import { YARROWBY_ENV } from "../state/constants";
import { useCommerceContext } from "./CommerceProvider";

interface Props {
  product: { id: string };
  saleId?: string;
  children: ReactNode;
}

/** Opens a product in the app, with what the show takes off its price. */
export function YarrowbyTouchableProduct({ product, saleId = "unknown", children }: Props) {
  // The default sale ID steps in for undefined alone; an empty string would go through unchanged.
  const { navigateToProduct } = useTovoActions();
  const { discountCode } = useCommerceContext().commerceState;
  const open = () =>
    void navigateToProduct({
      productId: product.id,
      attribution: { sourceName: `yarrowby-mini-${YARROWBY_ENV}`, sourceIdentifier: saleId },
      discountCode,
    });
  return <Touchable onPress={open}>{children}</Touchable>;
}
