import { useLayoutEffect, useRef, useState } from "react";
import type { HostInstance } from "react-native";
import { PRODUCT_CARD_RATING_TEST_ID } from "@/features/feed/product-card/defaults";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useAccessibleSize, useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";
import { localizeTotalReviewsCount, MAX_STARS, REVIEW_STAR_DEFAULT_SIZE } from "@/shop/reviews/rating";
import { ReviewStars } from "./ReviewStars";

interface Props {
  averageRating: number;
  /** Of reviews. */
  count: number;
  /** Of the stars. */
  fillColor?: string;
}

/** The stars take about half of it. */
const STARS_WITH_COUNT = MAX_STARS + 5;

/** A product's stars, and how many reviews they come from where the card is wide enough. */
export function ProductCardRating({ averageRating, count, fillColor }: Props) {
  const { textVariants } = useTheme();
  const { isAccessibleFontScale, scaledDimension } = useTextScaleSettings();
  const accessibleSize = useAccessibleSize(REVIEW_STAR_DEFAULT_SIZE);
  const [hasRoomForCount, setHasRoomForCount] = useState(false);
  const row = useRef<HostInstance>(null);
  const measure = (width: number) => setHasRoomForCount(width >= accessibleSize * STARS_WITH_COUNT);
  // The event would tell it some frames later, and what is below would move when the count comes.
  // biome-ignore lint/correctness/useExhaustiveDependencies(measure): the event tells all later widths.
  useLayoutEffect(() => {
    const width = row.current?.offsetWidth;
    if (width) measure(width);
  }, []);

  return (
    <HStack
      ref={row}
      testID={PRODUCT_CARD_RATING_TEST_ID}
      alignItems="center"
      maxWidth="100%"
      // Of the count. A list measures its rows before that has joined the stars.
      minHeight={scaledDimension(textVariants.captionMedium.lineHeight.phone)}
      // The first star's margin.
      left={-1}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
    >
      <ReviewStars
        rating={averageRating}
        fillColor={fillColor}
        size={isAccessibleFontScale ? accessibleSize : undefined}
      />
      {hasRoomForCount && (
        <Text variant="captionMedium" numberOfLines={1} flexShrink={1} paddingStart="space-2">
          ({localizeTotalReviewsCount(count)})
        </Text>
      )}
    </HStack>
  );
}
