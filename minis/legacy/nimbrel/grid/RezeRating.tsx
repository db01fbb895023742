/*
 * Shows a star, the rating to one decimal, such as 4.6 for 4.56, and the count of reviews. If
 * either number is missing or zero, nothing is shown.
 */
import { Box, formatCount, RatingStar, Text } from "@app/minis-legacy-sdk";

interface Props {
  reviewsAverageRating?: number | null;
  reviewsCount?: number | null;
}

export const RezeRating = ({ reviewsAverageRating, reviewsCount }: Props) =>
  reviewsAverageRating && reviewsCount ? (
    <Box flexDirection="row" alignItems="center">
      <RatingStar size={12} fillPercentage={Math.min(100, reviewsAverageRating * 100)} />
      <Text variant="badge">
        {reviewsAverageRating.toFixed(1)} ({formatCount(reviewsCount)})
      </Text>
    </Box>
  ) : null;
