import type { ReactNode } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useActions } from "@/core/state/hooks";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { productPageOf } from "@/features/feed/products/productPageOf";
import type { ProductModel } from "@/features/feed/types";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";

/** Lets the cards inside it open their products, whose pages hear where the user came from. */
export function StoreProductActions({ children }: { children: ReactNode }) {
  const { getPageType, getPageValue } = useCurrentPageData();
  const { navigateToProductPage } = useNavigateToProductPage();
  const { send } = useActions(() => ({
    goToProductPage: ({ item }: { item: ProductModel }) =>
      navigateToProductPage({
        ...productPageOf(item),
        referralPageType: getPageType(),
        referralPageValue: getPageValue(),
      }),
  }));
  return <ProductActionsProvider goToProductPage={send.goToProductPage}>{children}</ProductActionsProvider>;
}
