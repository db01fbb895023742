import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { resizeImageUrlForPixelRatio } from "../content/pictureAddresses";
import type { ColorToken } from "../theme/colors";
import { Badge } from "../views/Badge";
import { Box } from "../views/Box";
import { FastImage } from "../views/FastImage";
import { Text } from "../views/Text";
import { formatMoney } from "./money";
import { ProductVariantPrice, type VariantPrice } from "./ProductVariantPrice";

export interface ProductCardLook {
  /** "compact" is a picture alone, "priceOverlay" has the price on it. */
  variant?: "default" | "compact" | "priceOverlay";
}

interface Props extends ProductCardLook {
  /** Of any host. */
  imageUrl?: string | null;
  title?: string | null;
  variantPrice: VariantPrice;
  reducedColor?: ColorToken;
  badge?: ReactNode;
  heart: ReactNode;
  /** Draws what a press on the card is for. Screen readers reach no heart within a touchable. */
  renderTouchable?: (card: ReactNode) => ReactNode;
}

const MIN_SIZE = 134;

/** A product as a square picture with its heart, as wide as its parent. */
export function ProductCardView({
  imageUrl,
  title,
  variantPrice,
  reducedColor,
  badge,
  variant = "default",
  heart,
  renderTouchable = (card) => card,
}: Props) {
  const { price } = variantPrice;
  // Cards stand in two columns.
  const widest = useWindowDimensions().width / 2;
  return (
    <Box>
      {renderTouchable(
        <>
          <Box
            aspectRatio={1}
            minWidth={MIN_SIZE}
            overflow="hidden"
            borderRadius="radius-12"
            borderColor="border-image"
            backgroundColor="bg-fill-secondary"
            style={styles.frame}
          >
            {imageUrl && (
              <FastImage
                source={{ uri: resizeImageUrlForPixelRatio(imageUrl, widest) }}
                style={StyleSheet.absoluteFill}
              />
            )}
            {variant === "priceOverlay" && price && (
              <Box position="absolute" top={12} left={12}>
                <Badge
                  variant="priceFilled"
                  text={formatMoney(price.amount, price.currencyCode)}
                  accessibilityLabel={`${price.amount} ${price.currencyCode}`}
                />
              </Box>
            )}
            {badge && (
              <Box position="absolute" bottom={8} left={8}>
                {badge}
              </Box>
            )}
          </Box>
          {variant === "default" && (
            // Long titles don't widen a card that lies in a shelf.
            <Box flexDirection="row">
              <Box width={0} flexGrow={1} paddingTop="space-8" paddingLeft="space-4">
                <Text variant="caption" numberOfLines={1} ellipsizeMode="tail">
                  {title}
                </Text>
                <ProductVariantPrice
                  variantPrice={variantPrice}
                  reducedColor={reducedColor}
                  marginEnd="none"
                />
              </Box>
            </Box>
          )}
        </>,
      )}
      <Box
        position="absolute"
        top={0}
        left={0}
        right={0}
        aspectRatio={1}
        alignItems="flex-end"
        justifyContent="flex-end"
        padding="space-12"
        pointerEvents="box-none"
      >
        {heart}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ frame: { borderWidth: 0.5, borderEndWidth: 1 } });
