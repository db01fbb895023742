import { useSheet, useTovoActions } from "@app/minis-legacy-sdk";
import { useCallback } from "react";
import type { BoardSummary } from "../board";
import { SheetTitle } from "../SheetTitle";
import { ProductsBottomSheet } from "./ProductsBottomSheet";

/** Gives what opens a board's products, each of which opens its page in the app. */
export function useProductsSheet() {
  const showSheet = useSheet();
  const { navigateToProduct } = useTovoActions();
  return useCallback(
    ({ title, board_products }: Pick<BoardSummary, "title" | "board_products">) => {
      showSheet(
        (dismiss) => (
          <ProductsBottomSheet
            products={board_products}
            onClosePress={(productId) => {
              dismiss();
              void navigateToProduct({ productId });
            }}
          />
        ),
        { HeaderComponent: () => <SheetTitle text={title} /> },
      );
    },
    [showSheet, navigateToProduct],
  );
}
