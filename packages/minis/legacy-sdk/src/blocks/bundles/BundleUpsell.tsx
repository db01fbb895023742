/*
 * Shows products on the shared BundleShelf, each with its picture, title, price and a "View
 * bundle" button. Card and button share one handler, which navigates to the product by its id. A
 * former price, where there is one to show, stands struck through below the current one.
 */
import type { MiniMoney } from "@app/minis-platform";
import { Box, Button, ensureMoneyIsNonZeroNumberLessThanPrice, formatMoney, Text } from "@app/minis-sdk";
import { StyleSheet } from "react-native";
import { ImageBox } from "../../basics/ImageBox";
import { resizeImage } from "../../basics/resizeImage";
import { useExtensionTovoActions } from "../../bridge/useTovoActions";
import { BundleCard, BundleShelf, PICTURE_SIZE } from "./BundleShelf";

export interface UpsoldProduct {
  id: string;
  title: string;
  price: MiniMoney;
  /** Before a reduction. */
  compareAtPrice?: MiniMoney | null;
  /**
   * Without an image or its address the card gets no picture, and the texts take up the whole
   * width.
   */
  image?: { url?: string | null } | null;
}

interface BundleUpsellProps {
  /**
   * The product's id is the key on the shelf, so a product should be listed only once.
   */
  bundles: readonly { product: UpsoldProduct }[];
  /** Default "Bundle and save". */
  title?: string;
}

/** Products that are bundles themselves, each with the way to its page. */
export const BundleUpsell = ({ bundles, title }: BundleUpsellProps) => (
  <BundleShelf
    title={title || "Bundle and save"}
    bundles={bundles}
    keyOf={({ product }) => product.id}
    renderCard={({ product }) => <UpsellCard {...product} />}
  />
);

function UpsellCard({ id, title, price, compareAtPrice, image }: UpsoldProduct) {
  const { navigateToProduct } = useExtensionTovoActions();
  // Made once per render for both the card and its button, so that they can't lead to different
  // places. The promise is dropped, so nothing here waits for the navigation.
  const open = () => void navigateToProduct({ productId: id });
  // One result decides two things: with a former price the current one is drawn in the discount
  // colour and the old one below it, and without it neither happens.
  const formerPrice = ensureMoneyIsNonZeroNumberLessThanPrice(compareAtPrice, price);
  // The title may take 52% of the row and two lines at most, which keeps room for the prices
  // beside it.
  return (
    <BundleCard
      onPress={open}
      picture={
        image?.url && (
          <ImageBox
            accessibilityRole="image"
            source={{ uri: resizeImage(image.url, PICTURE_SIZE) }}
            width={PICTURE_SIZE}
            aspectRatio={1}
            alignSelf="flex-start"
            borderRadius="s"
          >
            <Box backgroundColor="product-image-overlay" style={StyleSheet.absoluteFill} />
          </ImageBox>
        )
      }
    >
      <Box flexDirection="row" justifyContent="space-between">
        <Text variant="bodySmall" numberOfLines={2} ellipsizeMode="tail" maxWidth="52%">
          {title}
        </Text>
        <Box alignItems="flex-end">
          <Text variant="bodySmall" color={formerPrice ? "highlights-discounted" : "foregrounds-regular"}>
            {formatMoney(price.amount, price.currencyCode)}
          </Text>
          {formerPrice && (
            <Text variant="bodySmall" color="foregrounds-subdued" textDecorationLine="line-through">
              {formatMoney(formerPrice.amount, formerPrice.currencyCode)}
            </Text>
          )}
        </Box>
      </Box>
      <Button variant="secondary" size="m" text="View bundle" onPress={open} />
    </BundleCard>
  );
}
