import { RezeImpression, useReportRezeAdPress } from "@/features/feed/ads/RezeImpression";
import { MerchantRating, merchantReviewsOf } from "@/features/feed/cards/merchant/MerchantRating";
import { incentiveBadgeProps } from "@/features/feed/incentives/incentiveBadge";
import type { Reze } from "@/features/feed/serverTypes";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { avatarSizeFor } from "@/shared/components/avatar/avatarSizes";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { TypeaheadRow, TypeaheadTitle, useTypeaheadPictureSize } from "./TypeaheadRow";

interface Props {
  reze: Reze;
  index: number;
  onTap: () => void;
  testID?: string;
}

/** A store to go to. */
export function SearchPredictionRezeItem({ reze, index, onTap, testID }: Props) {
  const { colors } = useTheme();
  const size = avatarSizeFor(useTypeaheadPictureSize());
  const { reportAdPress } = useReportRezeAdPress(reze);
  const reviews = merchantReviewsOf(reze);
  const offer = incentiveBadgeProps(reze.tovoCashIncentive);
  return (
    <RezeImpression reze={reze} trackingId={`typeahead-${reze.id}`} eventData={reze} xPos={0} yPos={index}>
      <TypeaheadRow
        testID={testID}
        picture={<Avatar image={reze.visualTheme?.logoImage} name={reze.name} size={size} />}
        onPress={() => {
          reportAdPress();
          onTap();
        }}
      >
        <TypeaheadTitle>{reze.name}</TypeaheadTitle>
        {(reviews || offer) && (
          <HStack alignItems="center" gap="space-8" flexWrap="wrap">
            {reviews && (
              <MerchantRating rezeName={reze.name} reviews={reviews} textColor={colors["text-tertiary"]} />
            )}
            {reviews && offer && (
              <Text variant="caption" color="text-secondary">
                ·
              </Text>
            )}
            {offer && (
              <Text
                variant="captionBold"
                color={TOVO_CASH_COLORS.unbadgedText}
                accessibilityLabel={offer.badgeAccessibilityLabel}
              >
                {offer.badgeText}
              </Text>
            )}
          </HStack>
        )}
      </TypeaheadRow>
    </RezeImpression>
  );
}
