import type { Reze } from "@/features/feed/serverTypes";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";
import { MerchantRating, type MerchantReviews } from "./MerchantRating";

interface Props {
  width: number;
  reze: Reze;
  reviewsData?: MerchantReviews;
}

/** A store in one line, or two with very large text. */
export function CompactFullWidthMerchantCard({ width, reze, reviewsData }: Props) {
  const { colors } = useTheme();
  const { flexDirection } = useTextScaleSettings();
  const isRow = flexDirection === "row";
  return (
    <HStack width={width} alignItems="center" gap="space-12">
      <Avatar size="s" borderRadius="radius-8" image={reze.visualTheme?.logoImage} name={reze.name} />
      <Box
        flex={1}
        flexDirection={flexDirection}
        alignItems={isRow ? "center" : "flex-start"}
        columnGap="space-8"
      >
        <Text
          variant="bodySmall"
          color="text"
          numberOfLines={1}
          ellipsizeMode="tail"
          maxWidth={isRow ? "75%" : undefined}
        >
          {reze.name}
        </Text>
        {reviewsData && (
          <MerchantRating
            rezeName={reze.name}
            reviews={reviewsData}
            variant="outlined"
            textColor={colors["text-tertiary"]}
          />
        )}
      </Box>
    </HStack>
  );
}
