import type { Reze } from "@/features/feed/serverTypes";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { MerchantRating, type MerchantReviews } from "./MerchantRating";

interface Props {
  width: number;
  reze: Reze;
  reviewsData?: MerchantReviews;
}

/** A store in one line. */
export function CompactFullWidthMerchantCard({ width, reze, reviewsData }: Props) {
  const { colors } = useTheme();
  return (
    <HStack width={width} alignItems="center" gap="space-12">
      <Avatar size="s" borderRadius="radius-8" image={reze.visualTheme?.logoImage} name={reze.name} />
      <HStack flex={1} alignItems="center" gap="space-8">
        <Text variant="bodySmall" color="text" numberOfLines={1} ellipsizeMode="tail" maxWidth="75%">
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
      </HStack>
    </HStack>
  );
}
