import { ProductCardDisplayOption } from "@app/schema";
import type { ServerContentNode } from "@/features/feed/serverTypes";

/** The rows below a product's picture that the server asks for. */
export function getDisplayHints(hints: ServerContentNode<"ProductCard">["displayHints"]) {
  const shows = (option: ProductCardDisplayOption) => hints?.options?.includes(option) ?? false;
  return {
    showRezeName: shows(ProductCardDisplayOption.REZE_NAME),
    showTitle: shows(ProductCardDisplayOption.TITLE),
    showReviews: shows(ProductCardDisplayOption.REVIEWS),
    showPrice: shows(ProductCardDisplayOption.PRICE),
    showLastPurchasedDate: shows(ProductCardDisplayOption.LAST_PURCHASED),
  };
}
