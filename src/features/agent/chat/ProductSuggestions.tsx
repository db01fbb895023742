import { ProductCard } from "@/features/feed/product-card/ProductCard";
import type { ProductModel } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";

interface Props {
  products?: readonly ProductModel[];
  onProductPress: (product: ProductModel) => void;
  productCardWidth: number;
  /** The pictures alone. */
  isCompact?: boolean;
}

const longPressActions = ["visit_reze", "share", "report"] as const;
const none: readonly ProductModel[] = [];

export const ProductSuggestions = ({
  products = none,
  onProductPress,
  productCardWidth,
  isCompact = false,
}: Props) => (
  <ScreenWidthContainer>
    <Shelf
      testID="ScrollableProductCardsFlatList"
      data={products}
      keyExtractor={({ id }) => id}
      initialNumToRender={2}
      windowSize={3}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => (
        <Box width={productCardWidth}>
          <ProductCard
            trackingId={item.id}
            product={item}
            onPress={onProductPress}
            longPressActionKeys={longPressActions}
          >
            {!isCompact && (
              <>
                <ProductCard.Reze label={item.rezeName} />
                <ProductCard.Title label={item.title} />
                <ProductCard.Price
                  price={item.price}
                  originalPrice={item.originalPrice}
                  discounted={item.hasDiscount}
                />
              </>
            )}
          </ProductCard>
        </Box>
      )}
    />
  </ScreenWidthContainer>
);
