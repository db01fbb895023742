import type { CartOffer } from "@/features/cart/data/cart";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";

interface Props {
  offer: CartOffer;
  textColor?: ColorToken;
  textVariant?: TextVariant;
}

/** A cart's offer in one line. */
export const CartUpsellLabel = ({ offer, textColor = "text", textVariant = "captionMedium" }: Props) => (
  <Text variant={textVariant} color={textColor} numberOfLines={1} ellipsizeMode="tail">
    {offer.discountSummary ?? offer.title}
  </Text>
);
