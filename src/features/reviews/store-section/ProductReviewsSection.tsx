import { useId } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import {
  ReviewsUIComponent,
  useReportAndPerformInteraction,
  useReportComponentImpression,
} from "@/features/reviews/componentReports";
import { ReviewsCarousel } from "@/features/reviews/item/ReviewsCarousel";
import type { RezeReviewsAnalytics } from "@/features/store/page/reviewsAnalytics";
import { StoreSectionTitle } from "@/features/store/sections/StoreSectionTitle";
import type { ReviewsSectionRecord } from "@/features/store/sections/storeSections";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { CallToActionButton } from "@/shared/components/buttons/CallToActionButton";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";

interface Props {
  section: ReviewsSectionRecord;
  reviewsData: RezeReviewsAnalytics;
  pageData: { rezeId: string };
}

// TODO(reviews): a single review on the section's own colour.
/** What buyers say of a store's products. */
export function ProductReviewsSection({ section, reviewsData, pageData: { rezeId } }: Props) {
  const openUrl = useUrlNavigationHandler();
  const navigation = useTovoNavigation();
  const reportImpression = useReportComponentImpression();
  const reportInteraction = useReportAndPerformInteraction();
  const { averageRating, totalReviews } = reviewsData;
  const store = { averageRating, totalReviews, entityId: rezeId };
  const { title, productReviews, action } = section;
  const open = () =>
    reportInteraction(
      { ...store, entityType: EntityType.Broker },
      ReviewsUIComponent.ReviewsCarouselItem,
      () => {
        const url = action?.url;
        if (url) safeFireAndForget(() => openUrl({ url }));
        else navigation.push("AllMerchantReviewsDisplay", { rezeId });
      },
    );
  const text = action?.label || t("Reviews.ReviewsSection.viewMoreReviewsLabel");
  return (
    <TrackingPixel
      id={useId()}
      onImpression={() =>
        reportImpression({ ...store, entityType: EntityType.StoreSection }, ReviewsUIComponent.ReviewsSection)
      }
    >
      <StoreSectionTitle title={title} />
      <ScreenWidthContainer>
        <ReviewsCarousel reviews={productReviews ?? []} onItemPress={open} />
      </ScreenWidthContainer>
      <CallToActionButton hideGutters marginTop="space-16" action={{ text, onPress: open }} />
    </TrackingPixel>
  );
}
