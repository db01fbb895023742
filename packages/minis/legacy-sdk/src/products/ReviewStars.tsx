import {
  type RatingStarProps,
  type ReviewStarsProps,
  RatingStar as Star,
  ReviewStars as Stars,
  useTheme,
} from "@app/minis-sdk";

/** The colour of stars, which here is one of their own. */
export const useStarColor = () => useTheme().colors["rating-stars-fill"];

export function RatingStar(props: RatingStarProps) {
  const fillColor = useStarColor();
  return <Star fillColor={fillColor} {...props} />;
}

/** A rating as five stars, the last of them filled in part. */
export function ReviewStars(props: ReviewStarsProps) {
  const fillColor = useStarColor();
  return <Stars fillColor={fillColor} {...props} />;
}
