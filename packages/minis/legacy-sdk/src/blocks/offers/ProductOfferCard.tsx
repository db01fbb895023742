/*
 * Draws a product with its picture, both prices, a badge and a countdown, and opens the mini on a
 * press. The outer component adds the providers, the bridge, the label and the entrance; the view
 * does the rest and holds one piece of state, the end that has run out. Countdown calls onExpiry,
 * which stores that end, and the next render puts the expired label in place of the discount and
 * subdues the countdown.
 */
import type { MiniMoney } from "@app/minis-platform";
import { BadgeView, Box, PressableAnimated, ReanimatedBox, Text } from "@app/minis-sdk";
import { useState } from "react";
import { FadeIn } from "react-native-reanimated";
import { ImageBox } from "../../basics/ImageBox";
import { resizeImage } from "../../basics/resizeImage";
import { useExtensionTovoActions } from "../../bridge/useTovoActions";
import { ProductVariantPrice } from "../../products/ProductVariantPrice";
import { ExtensionProviders } from "../ExtensionProviders";
import { Countdown } from "./Countdown";
import { calculateDiscountPercentage } from "./calculateDiscountPercentage";

interface Offer {
  title: string;
  image?: { url: string } | null;
  discountedPrice: MiniMoney;
  originalPrice: MiniMoney;
  /** A text where it comes from the server. */
  expiresAt?: Date | string | null;
}

interface ProductOfferCardProps {
  offer: Offer & { variantId?: string };
  /** What the offer belongs to. The card shows nothing of them. */
  product?: unknown;
  order?: unknown;
}

/** A product for less and for a short while, which the mini sells. */
export function ProductOfferCard({ offer }: ProductOfferCardProps) {
  const { openMiniViewer } = useExtensionTovoActions();
  return (
    <ExtensionProviders>
      <ProductOfferCardView
        {...offer}
        expiredLabel="Expired"
        animateIn
        onPress={() => void openMiniViewer()}
      />
    </ExtensionProviders>
  );
}

interface ViewProps extends Offer {
  /** Stands in place of the discount once the offer is over. */
  expiredLabel: string;
  /** It comes after the page around it. */
  animateIn?: boolean;
  onPress: () => void;
}

/**
 * Both the side of the square and the size at which the picture is asked for.
 */
const IMAGE_SIZE = 88;

export function ProductOfferCardView({
  title,
  image,
  discountedPrice,
  originalPrice,
  expiresAt,
  expiredLabel,
  animateIn = false,
  onPress,
}: ViewProps) {
  // A Date, a text and a missing value all become one number. NaN stands for no end as well as for
  // a text that isn't a date, and then no countdown is drawn.
  const end = expiresAt ? new Date(expiresAt).getTime() : Number.NaN;
  // Keeps the end that ran out and not a flag, so an offer that gets a later expiresAt runs again
  // without a reset. NaN equals nothing, not even the undefined of the start, so an offer without
  // an end never expires.
  const [expiredEnd, setExpiredEnd] = useState<number>();
  const isExpired = end === expiredEnd;
  const discount = Number(calculateDiscountPercentage(originalPrice, discountedPrice));
  // From 100.00 to 75.00 the discount is 25 and the badge says "-25%". At 0, or below it when the
  // offer costs more than before, the value is false and no badge is drawn. The expired label
  // doesn't depend on the discount.
  const badge = isExpired ? expiredLabel : discount > 0 && `-${discount}%`;
  return (
    <ReanimatedBox entering={animateIn ? FadeIn : undefined}>
      <PressableAnimated isListItem onPress={onPress}>
        <Box
          flexDirection="row"
          alignItems="center"
          gap="xs-s"
          padding="xs-s"
          borderRadius="l"
          borderWidth={1}
          borderColor="borders-regular"
          backgroundColor="backgrounds-regular"
        >
          <ImageBox
            source={image && { uri: resizeImage(image.url, IMAGE_SIZE) }}
            placeholderSpinner={false}
            width={IMAGE_SIZE}
            height={IMAGE_SIZE}
            borderRadius="m"
            backgroundColor="backgrounds-placeholder"
          />
          <Box flex={1} gap="xxs">
            <Text variant="bodyTitleSmall" numberOfLines={2}>
              {title}
            </Text>
            <ProductVariantPrice variantPrice={{ price: discountedPrice, compareAtPrice: originalPrice }} />
            <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="xs">
              {badge && (
                <BadgeView text={badge} backgroundColor="backgrounds-dangerous" color="backgrounds-regular" />
              )}
              {Number.isFinite(end) && (
                <Countdown
                  // One counts to one end.
                  key={end}
                  expiresAt={new Date(end)}
                  isExpired={isExpired}
                  onExpiry={() => setExpiredEnd(end)}
                />
              )}
            </Box>
          </Box>
        </Box>
      </PressableAnimated>
    </ReanimatedBox>
  );
}
