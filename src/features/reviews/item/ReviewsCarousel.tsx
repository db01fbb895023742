import { t } from "@/core/i18n/translator";
import { ReviewStars } from "@/features/feed/cards/product/ReviewStars";
import { Box } from "@/shared/components/box/Box";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { formatReviewerAndDate } from "./formatReviewerAndDate";
import type { ReviewFragment } from "./review.generated";

const CARD_WIDTH = 280;

type CompactReview = Pick<ReviewFragment, "id" | "rating" | "title" | "body" | "submittedAt" | "reviewer">;

interface Props {
  reviews: readonly CompactReview[];
  onItemPress: (reviewId: string) => void;
}

/** A few reviews side by side, each cut to a card. */
export const ReviewsCarousel = ({ reviews, onItemPress }: Props) => (
  <Shelf
    data={reviews}
    keyExtractor={({ id }) => id}
    cardWidth={CARD_WIDTH}
    snapScroll
    renderItem={({ item }) => <CarouselItem review={item} onPress={() => onItemPress(item.id)} />}
  />
);

function CarouselItem({ review, onPress }: { review: CompactReview; onPress: () => void }) {
  const { rating, title, body, submittedAt, reviewer } = review;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={[t("Reviews.DisplayRating.RatedStars", { stars: rating, total: 5 }), title, body]
        .filter(Boolean)
        .join(". ")}
      onPress={onPress}
    >
      <Box
        width={CARD_WIDTH}
        flexGrow={1}
        padding="space-16"
        gap="space-8"
        borderRadius="radius-16"
        backgroundColor="bg-fill-secondary"
      >
        <ReviewStars rating={rating} size={14} accessible={false} />
        {!!title && (
          <Text variant="bodyTitleSmall" numberOfLines={1}>
            {title}
          </Text>
        )}
        <Text variant="bodySmall" numberOfLines={4}>
          {body}
        </Text>
        <Text variant="caption" color="text-tertiary" numberOfLines={1} marginTop="auto">
          {formatReviewerAndDate(submittedAt, reviewer?.displayName)}
        </Text>
      </Box>
    </Touchable>
  );
}
