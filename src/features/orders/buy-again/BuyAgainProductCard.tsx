import { useMemo } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { ProductCard } from "@/features/feed/product-card/ProductCard";
import { ADD_TO_CART_OVERLAY_ITEM } from "@/features/feed/products/overlayItems";
import { productPageOf } from "@/features/feed/products/productPageOf";
import { toProduct } from "@/features/feed/products/toProduct";
import { Box } from "@/shared/components/box/Box";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import type { BuyAgainItemFragment } from "./buyAgain.generated";
import { type PlacedItem, productOf, variantOf } from "./buyAgainProduct";

interface Props {
  product: BuyAgainItemFragment;
  xPos: number;
  yPos: number;
  /** In points. */
  imageWidth: number;
  /** Hears of a press. The card itself opens the product. */
  onPress: (pressed: PlacedItem) => void;
  onItemImpression: (seen: PlacedItem) => void;
}

/** Something bought before, as it was bought. Stands in `ProductActionsProvider`. */
export function BuyAgainProductCard({
  product: item,
  xPos,
  yPos,
  imageWidth,
  onPress,
  onItemImpression,
}: Props) {
  const { getPageType, getPageValue } = useCurrentPageData();
  const { navigateToProductPage } = useNavigateToProductPage();
  const product = productOf(item);
  const variant = variantOf(item);
  const card = useMemo(
    () =>
      product &&
      toProduct({
        product,
        variant,
        imageWidth,
        xPos,
        yPos,
        badgeOptions: { includeDefaultBadge: true, hasMetadata: true },
        overlayItems: variant?.availableForSale ? { bottomRight: ADD_TO_CART_OVERLAY_ITEM } : undefined,
      }),
    [product, variant, imageWidth, xPos, yPos],
  );
  if (!card) return null;
  const placed = { item, xPos, yPos };
  return (
    <Box testID="BUY_AGAIN_PRODUCT_CARD_TEST_ID">
      <ProductCard
        product={card}
        trackingId={`${card.id}_${yPos}_${xPos}`}
        onImpression={() => onItemImpression(placed)}
        onPress={() => {
          onPress(placed);
          navigateToProductPage({
            ...productPageOf(card),
            referralPageType: getPageType(),
            referralPageValue: getPageValue(),
          });
        }}
      >
        <ProductCard.Reze label={card.rezeName} />
        <ProductCard.Title label={card.title} />
        <ProductCard.Price
          price={card.price}
          originalPrice={card.originalPrice}
          discounted={card.hasDiscount}
        />
        {!!card.variantTitle && <ProductCard.VariantTitle label={card.variantTitle} />}
      </ProductCard>
    </Box>
  );
}
