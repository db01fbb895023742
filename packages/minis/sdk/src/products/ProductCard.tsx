import { ProductTrackingPixel } from "../impressions/ProductTrackingPixel";
import { checkTrustedDomain } from "../trust";
import { Badge, type BadgeVariant } from "../views/Badge";
import { FavoritesButton } from "./FavoritesButton";
import type { HeartProps } from "./Heart";
import { formatMoney } from "./money";
import { type ProductCardLook, ProductCardView } from "./ProductCardView";
import type { ShownProduct, ShownVariant } from "./records";
import { TouchableProduct } from "./TouchableProduct";

interface Props extends ProductCardLook, Pick<HeartProps, "onFavoriteToggled"> {
  product: ShownProduct;
  /** Shown in place of the product's own picture and price. */
  selectedProductVariant?: ShownVariant | null;
  badgeText?: string;
  badgeVariant?: BadgeVariant;
  /** The part of the mini that shows it. Default "PRODUCT_CARD". */
  sectionId?: string;
  trackingDisabled?: boolean;
  /** Opens the product. Default true. */
  touchable?: boolean;
}

/** A product with its picture, its price and its heart. It is as wide as its parent, or as small as it can be. */
export function ProductCard({
  product,
  selectedProductVariant,
  sectionId = "PRODUCT_CARD",
  trackingDisabled = false,
  onFavoriteToggled,
  touchable = true,
  badgeText,
  badgeVariant,
  variant,
}: Props) {
  const imageUrl = (selectedProductVariant ? selectedProductVariant.image : product.featuredImage)?.url;
  const variantPrice = selectedProductVariant ?? product;
  const { price } = variantPrice;
  const chosen = { product, selectedProductVariant };
  const label = [product.title, badgeText, formatMoney(price?.amount, price?.currencyCode)];
  return (
    <ProductTrackingPixel productId={product.id} sectionId={sectionId} disabled={trackingDisabled}>
      <ProductCardView
        variant={variant}
        imageUrl={checkTrustedDomain(imageUrl) ? imageUrl : null}
        title={product.title}
        variantPrice={variantPrice}
        badge={badgeText && <Badge variant={badgeVariant} text={badgeText} accessibilityLabel={badgeText} />}
        heart={<FavoritesButton {...chosen} onFavoriteToggled={onFavoriteToggled} />}
        renderTouchable={(card) =>
          touchable ? (
            <TouchableProduct {...chosen} accessibilityLabel={label.filter(Boolean).join(", ")}>
              {card}
            </TouchableProduct>
          ) : (
            card
          )
        }
      />
    </ProductTrackingPixel>
  );
}
