import type { ProductModel } from "@/features/feed/types";
import { useProductSearchAnalytics } from "@/features/store/search/productSearchAnalytics";
import { Box } from "@/shared/components/box/Box";
import { GridListItem } from "@/shared/components/grid/GridListItem";
import { StoreProductCard } from "./StoreProductCard";

interface Props {
  products: readonly ProductModel[];
  /** The row's place among those with products. */
  index: number;
  columns: number;
}

/** One row of what a search in a store has found. */
export function ProductRow({ products, index, columns }: Props) {
  const logger = useProductSearchAnalytics();
  return (
    <Box paddingHorizontal="screen-margin">
      <GridListItem
        item={products}
        index={index}
        itemsPerRow={columns}
        spaceBetweenItems="space-12"
        verticalSpaceBetweenItems="space-20"
        renderGridItem={({ item: product }) => (
          <StoreProductCard
            product={product}
            trackingId={`search ${product.id}`}
            onImpression={logger.onSearchResultImpression}
            onPress={logger.onSearchResultTapped}
          />
        )}
      />
    </Box>
  );
}
