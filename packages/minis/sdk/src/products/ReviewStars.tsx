import { Box } from "../views/Box";
import { RatingStar, type RatingStarProps } from "./RatingStar";

export interface ReviewStarsProps extends Pick<RatingStarProps, "size" | "fillColor"> {
  /** From 0 to 5. */
  rating?: number;
  /** Default true. */
  accessible?: boolean;
  testID?: string;
}

/** Cut to one decimal: a rating never looks better than it is. */
export const normaliseRating = (rating: number) => Math.floor(rating * 10) / 10;

/** How much of each star is filled, in whole percent. */
export const starFills = (rating: number) =>
  Array.from({ length: 5 }, (_, index) =>
    Math.round(Math.min(Math.max(normaliseRating(rating) - index, 0) * 100, 100)),
  );

/**
 * A rating as five stars, the last of them filled in part.
 *
 * @noUseSignals
 */
export const ReviewStars = ({ rating = 0, accessible = true, testID, ...star }: ReviewStarsProps) => (
  <Box
    testID={testID}
    flexDirection="row"
    accessible={accessible}
    accessibilityRole="image"
    accessibilityLabel="rating-stars"
  >
    {starFills(rating).map((fillPercentage, index) => (
      <RatingStar key={index} fillPercentage={fillPercentage} {...star} />
    ))}
  </Box>
);
