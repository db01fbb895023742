import { Box } from "@/shared/components/box/Box";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { CarouselItem } from "./CarouselItem";
import type { CompactReviewFragment } from "./compactReview.generated";

const CARD_WIDTH = 310;
/** Short reviews alone would make a flat row. */
const MIN_HEIGHT = 160;

interface Props {
  reviews: readonly CompactReviewFragment[];
  onItemPress: (reviewId: string) => void;
  showProductPicture?: boolean;
}

/** A few reviews side by side, each cut to a card. */
export const ReviewsCarousel = ({ reviews, onItemPress, showProductPicture }: Props) => (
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
          minHeight={MIN_HEIGHT}
          showProductPicture={showProductPicture}
        />
      </Box>
    )}
  />
);
