import { useMemo } from "react";
import { toProduct } from "@/features/feed/products/toProduct";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import { useProductSearch } from "@/features/store/search/productSearch";
import { generateGridRowData } from "@/shared/components/grid/gridRows";
import { type Columns, useItemsPerRow } from "@/shared/components/grid/useItemsPerRow";

/** The products that the search around the caller has found, as rows of a list. */
export function useProductRows(layout: Columns = {}) {
  const { products } = useProductSearch();
  const columns = useItemsPerRow(layout);
  const { cardWidth } = useCardWidth("GRID");
  const rows = useMemo(() => {
    const cards = products.map((product, place) =>
      toProduct({
        product,
        imageWidth: cardWidth,
        xPos: place % columns,
        yPos: Math.floor(place / columns),
      }),
    );
    return generateGridRowData({ data: cards, itemsPerRow: columns });
  }, [products, cardWidth, columns]);
  return { rows, columns };
}
