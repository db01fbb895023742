import { useState } from "react";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { SpacingToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { ProductPriceLine } from "@/shop/product/ProductPriceLine";
import { Countdown } from "./Countdown";
import type { EntryPointOf } from "./context";
import { GrowingIn } from "./GrowingIn";

type Offer = Pick<
  EntryPointOf<"MiniProductOfferCardEntryPoint">,
  "title" | "image" | "product" | "price" | "originalPrice" | "expiresAt"
>;

interface Props extends Offer {
  onPress: () => void;
  /** It comes after the page around it. */
  animateIn?: boolean;
  marginTop?: SpacingToken;
}

const IMAGE_SIZE = 72;

/** One more product, for less and for a short while. */
export function ProductOfferCardView({ animateIn = false, marginTop, ...offer }: Props) {
  const card = (
    <ElevatedBox
      shadow="xsSurface"
      backgroundColor="bg"
      borderRadius="radius-20"
      borderWidth={0.5}
      borderColor="border-image"
      marginTop={marginTop}
    >
      <Offer {...offer} />
    </ElevatedBox>
  );
  return animateIn ? <GrowingIn>{card}</GrowingIn> : card;
}

function Offer({
  title,
  image,
  product,
  price,
  originalPrice,
  expiresAt,
  onPress,
}: Omit<Props, "animateIn">) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const [expired, setExpired] = useState<string>();
  const picture = image ?? product?.images?.[0];
  const end = expiresAt ? new Date(expiresAt) : undefined;
  return (
    <Touchable onPress={onPress}>
      <VStack
        flexDirection={isAccessibleFontScale ? "column" : "row"}
        alignItems={isAccessibleFontScale ? "flex-start" : "center"}
        gap="space-12"
        padding="space-12"
      >
        <FastImageBox
          source={{ uri: resizeImageForPixelRatio(picture, IMAGE_SIZE) ?? undefined }}
          thumbhash={picture?.thumbhash}
          width={IMAGE_SIZE}
          height={IMAGE_SIZE}
          borderRadius="radius-12"
          backgroundColor="bg-fill-placeholder"
        />
        <VStack gap="space-4" flexGrow={1} flexShrink={1}>
          {!!title && (
            <Text variant="captionMedium" color="text-tertiary">
              {title}
            </Text>
          )}
          {!!product?.title && (
            <Text variant="bodyTitleSmall" numberOfLines={isAccessibleFontScale ? undefined : 2}>
              {product.title}
            </Text>
          )}
          {price && (
            <ProductPriceLine price={price} originalPrice={originalPrice} textVariant="bodyTitleSmall" />
          )}
        </VStack>
        {end && Number.isFinite(end.getTime()) && (
          <Countdown
            // One counts to one end.
            key={expiresAt}
            expiresAt={end}
            isExpired={expired === expiresAt}
            onExpiry={() => setExpired(expiresAt ?? undefined)}
          />
        )}
      </VStack>
    </Touchable>
  );
}
