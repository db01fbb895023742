import { t } from "@/core/i18n/translator";
import type { ProductReviewNumbersFragment } from "@/features/product/data/product.generated";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

const rows = [
  [5, "fiveStars"],
  [4, "fourStars"],
  [3, "threeStars"],
  [2, "twoStars"],
  [1, "oneStar"],
] as const;

type Props = Partial<Pick<ProductReviewNumbersFragment, "totals" | "totalRatings">>;

/** How many gave each number of stars. */
export function RatingAggregates({ totals, totalRatings }: Props) {
  const { scaledDimension } = useTextScaleSettings();
  return (
    <VStack gap="space-2">
      {rows.map(([stars, field]) => {
        const percentage = totalRatings && totals ? ((totals[field] ?? 0) / totalRatings) * 100 : 0;
        return (
          <HStack
            key={stars}
            accessible
            accessibilityLabel={t("Reviews.DisplayReview.AggregatesBar", {
              stars,
              percentage: Math.round(percentage),
            })}
            alignItems="center"
            gap="space-8"
          >
            <Text variant="label" textAlign="center" width={scaledDimension(12)}>
              {stars}
            </Text>
            <Box
              flex={1}
              height={8}
              borderRadius="radius-4"
              backgroundColor="bg-fill-secondary"
              overflow="hidden"
            >
              <Box width={`${percentage}%`} height="100%" borderRadius="radius-4" backgroundColor="text" />
            </Box>
          </HStack>
        );
      })}
    </VStack>
  );
}
