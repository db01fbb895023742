import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { TextVariant } from "@/shared/components/theme/theme";

interface Props {
  /** As the user reads it. */
  price: string;
  originalPrice?: string | null;
  /** Shows the original price too. */
  discounted?: boolean;
  textVariant?: TextVariant;
}

const boldVariants: Partial<Record<TextVariant, TextVariant>> = {
  caption: "captionBold",
  bodySmall: "bodySmallBold",
};

export function ProductCardPrice({
  price,
  originalPrice,
  discounted = false,
  textVariant = "caption",
}: Props) {
  return (
    <HStack testID="price-container" flexWrap="wrap" columnGap="space-4">
      <Text
        testID="price"
        variant={boldVariants[textVariant] ?? textVariant}
        numberOfLines={2}
        ellipsizeMode="tail"
      >
        {price}
      </Text>
      {discounted && !!originalPrice && (
        <Text
          testID="originalPrice"
          variant={textVariant}
          // Anything fainter can hardly be read on the cards of stores with a colour.
          color="text-secondary"
          textDecorationLine="line-through"
          numberOfLines={2}
          ellipsizeMode="tail"
        >
          {originalPrice}
        </Text>
      )}
    </HStack>
  );
}
