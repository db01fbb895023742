import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { HeaderSubtitle as Subtitle } from "@/features/feed/serverTypes";
import { ShoppingEventTimerComponent } from "@/features/shopping-event/ShoppingEventTimerComponent";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { MerchantLockupRatingInfo } from "@/shop/reviews/MerchantLockupRatingInfo";
import { TovoCashbackIncentiveSubtitle } from "./TovoCashbackIncentiveSubtitle";
import { TovoOfferSubtitle } from "./TovoOfferSubtitle";

interface Props {
  subtitle: Subtitle;
  /** The section's store is featured. */
  isFeatured: boolean;
}

/** What stands below a section's title; nothing for a kind that the app doesn't know. */
export function HeaderSubtitle({ subtitle, isFeatured }: Props) {
  const { hasDarkTheme } = useFeedSectionContext().trackingValues;
  switch (subtitle.__typename) {
    case "CountdownSubtitle":
      return (
        <HStack paddingTop="space-4">
          <ShoppingEventTimerComponent
            endDate={subtitle.endDate}
            timerTextOverride={subtitle.countdownText}
            isCompact={false}
          />
        </HStack>
      );
    case "Label":
      return (
        <Text
          variant="bodySmall"
          // Grey can't be read on a picture. The theme knows whether the background is dark in fact.
          color={hasDarkTheme ? "text" : "text-tertiary"}
          testID="reze-section-header-subtitle"
        >
          {subtitle.text}
        </Text>
      );
    case "RezeProductReviewAnalytics":
      return subtitle.averageRating ? (
        <MerchantLockupRatingInfo
          averageRating={subtitle.averageRating}
          totalProductRatings={subtitle.totalProductRatings ?? 0}
          textColor="text"
        />
      ) : null;
    case "TovoCashCashbackIncentive":
      return <TovoCashbackIncentiveSubtitle subtitle={subtitle} />;
    case "TovoCashOffer":
    case "FlatAmountCashbackOffer":
      return (
        <HStack flexWrap="wrap" columnGap="space-4">
          <TovoOfferSubtitle
            subtitle={subtitle}
            offerTextColor={isFeatured ? TOVO_CASH_COLORS.featuredUnbadgedText : undefined}
          />
        </HStack>
      );
    default:
      return null;
  }
}
