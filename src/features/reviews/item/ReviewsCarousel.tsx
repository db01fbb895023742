import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { CarouselItem } from "./CarouselItem";
import type { CompactReviewFragment } from "./compactReview.generated";

const CARD_WIDTH = 310;
/** What a card with a long title takes. With other reviews the row is as high, and moves nothing when they come late. */
const useCardHeight = () => useTextScaleSettings().scaledDimension(184);

interface Props {
  reviews: readonly CompactReviewFragment[];
  onItemPress: (reviewId: string) => void;
  showProductPicture?: boolean;
}

/** A few reviews side by side, each cut to a card. */
export function ReviewsCarousel({ reviews, onItemPress, showProductPicture }: Props) {
  const minHeight = useCardHeight();
  return (
    <Shelf
      data={reviews}
      keyExtractor={({ id }) => id}
      cardWidth={CARD_WIDTH}
      snapScroll
      renderItem={({ item, index }) => (
        <Box width={CARD_WIDTH} flexGrow={1}>
          <CarouselItem
            review={item}
            index={index}
            onPress={onItemPress}
            minHeight={minHeight}
            showProductPicture={showProductPicture}
          />
        </Box>
      )}
    />
  );
}

export const ReviewsCarouselPlaceholder = () => (
  <PlaceholderBox height={useCardHeight()} borderRadius="radius-12" />
);
