import { type ProductCardLook, ProductCardView, ProductTrackingPixel } from "@app/minis-sdk";
import { Badge, type BadgeVariant } from "../basics/Badge";
import { FavoritesButton, type FavoritesButtonProps } from "./FavoritesButton";
import type { ShownProduct, ShownVariant } from "./records";

interface ProductCardProps
  extends ProductCardLook,
    Pick<FavoritesButtonProps, "rezeId" | "onFavoriteToggled"> {
  product: ShownProduct;
  /** Default: the one that the product is shown with. Without any, there is no card. */
  selectedProductVariant?: ShownVariant | null;
  badgeText?: string;
  badgeVariant?: BadgeVariant;
  /** The part of the mini that shows it. Default "PRODUCT_CARD". */
  sectionId?: string;
  trackingDisabled?: boolean;
}

/** A product with its picture, its price and its heart. `TouchableProduct` around it opens the product. */
export function ProductCard({
  rezeId,
  product,
  selectedProductVariant,
  badgeText,
  badgeVariant,
  sectionId = "PRODUCT_CARD",
  trackingDisabled,
  onFavoriteToggled,
  variant,
}: ProductCardProps) {
  const shownVariant = selectedProductVariant ?? product.defaultVariant;
  if (!shownVariant) return null;
  return (
    <ProductTrackingPixel productId={product.id} sectionId={sectionId} disabled={trackingDisabled}>
      <ProductCardView
        variant={variant}
        imageUrl={shownVariant.image?.url}
        title={product.title}
        variantPrice={shownVariant}
        reducedColor="highlights-discounted"
        badge={badgeText && <Badge variant={badgeVariant} text={badgeText} accessibilityLabel={badgeText} />}
        heart={
          <FavoritesButton
            rezeId={rezeId}
            productId={product.id}
            title={product.title}
            productVariant={shownVariant}
            onFavoriteToggled={onFavoriteToggled}
          />
        }
      />
    </ProductTrackingPixel>
  );
}
