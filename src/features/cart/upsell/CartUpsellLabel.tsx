import type { CartOffer } from "@/features/cart/data/cart";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";

interface Props {
  offer: CartOffer;
  textColor?: ColorToken;
  textVariant?: TextVariant;
}

/** A cart's offer in one line; very large text has as many as it needs. */
export function CartUpsellLabel({ offer, textColor = "text", textVariant = "captionMedium" }: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Text
      variant={textVariant}
      color={textColor}
      numberOfLines={isAccessibleFontScale ? undefined : 1}
      ellipsizeMode="tail"
    >
      {offer.discountSummary ?? offer.title}
    </Text>
  );
}
