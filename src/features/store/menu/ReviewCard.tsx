import { useWindowDimensions } from "react-native";
import { ReviewStars } from "@/features/feed/cards/product/ReviewStars";
import { formatReviewerAndDate } from "@/features/reviews/item/formatReviewerAndDate";
import type { ReviewFragment } from "@/features/reviews/item/review.generated";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  review: Pick<ReviewFragment, "title" | "body" | "rating" | "submittedAt" | "reviewer" | "product">;
  rezeId?: string;
}

// In points. The next review looks in at the right.
const REVIEW_CARD_RIGHT_MARGIN = 20;
const REVIEW_CARD_HORIZONTAL_MARGIN = Spacing["space-16"];
const IMAGE_SIZE = 44;

/** A review, cut to a card. It leads to all reviews of the store. */
export function ReviewCard({ review, rezeId }: Props) {
  const { title, body, rating, submittedAt, reviewer, product } = review;
  const { width } = useWindowDimensions();
  const { colors } = useTheme();
  const { overlayBackgroundColor } = useStoreScreenColors();
  const navigation = useTovoNavigation();
  const open = () => {
    if (rezeId) navigation.navigate("AllMerchantReviewsDisplay", { rezeId });
  };
  const margins = (Spacing["screen-margin"] + REVIEW_CARD_HORIZONTAL_MARGIN) * 2 + REVIEW_CARD_RIGHT_MARGIN;
  return (
    <Touchable accessibilityRole="button" onPress={open}>
      <VStack
        width={width - margins}
        flexGrow={1}
        justifyContent="space-between"
        gap="space-8"
        padding="space-16"
        borderRadius="radius-16"
        backgroundColor={overlayBackgroundColor.value}
      >
        <VStack gap="space-2">
          {!!title && <Text variant="captionBold">{title}</Text>}
          <Text variant="caption" numberOfLines={3}>
            {body}
          </Text>
        </VStack>
        <HStack alignItems="flex-end" justifyContent="space-between" gap="space-8">
          <VStack gap="space-8" flexShrink={1}>
            <ReviewStars rating={rating} size={14} fillColor={colors.text} />
            <Text variant="caption" opacity={0.5}>
              {formatReviewerAndDate(submittedAt, reviewer?.displayName)}
            </Text>
          </VStack>
          {product?.image?.url && (
            <Box width={IMAGE_SIZE} height={IMAGE_SIZE}>
              <ProductImage
                uri={resizeImageForPixelRatio(product.image, IMAGE_SIZE)}
                thumbhash={product.image.thumbhash}
                imageAspectRatio={1}
                borderRadius="radius-12"
              />
            </Box>
          )}
        </HStack>
      </VStack>
    </Touchable>
  );
}
