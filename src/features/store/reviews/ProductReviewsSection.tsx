import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import type { RezeReviewsAnalytics } from "@/features/store/page/reviewsAnalytics";
import type { ReviewsSectionRecord } from "@/features/store/sections/storeSections";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import {
  ReviewsUIComponent,
  useReportAndPerformInteraction,
  useReportComponentImpression,
} from "@/shop/reviews/componentReports";
import { ProductReviewsCard } from "./ProductReviewsCard";
import { ProductReviewsShelf } from "./ProductReviewsShelf";

interface Props {
  section: ReviewsSectionRecord;
  reviewsData: RezeReviewsAnalytics;
  pageData: { rezeId: string };
}

/** What buyers say of a store's products: several reviews, or one that the store has picked. */
export function ProductReviewsSection({ section, reviewsData, pageData: { rezeId } }: Props) {
  const openUrl = useUrlNavigationHandler();
  const reportImpression = useReportComponentImpression();
  const reportInteraction = useReportAndPerformInteraction();
  const { id, bgColor, layout, action, productReviews } = section;
  if (!productReviews?.length) return null;

  const { averageRating, totalReviews } = reviewsData;
  const store = { averageRating, totalReviews, entityId: rezeId };
  const press = (component: ReviewsUIComponent) =>
    reportInteraction({ ...store, entityType: EntityType.Broker }, component, () => {
      const url = action?.url;
      if (url) safeFireAndForget(() => openUrl({ url }));
    });
  const Reviews = layout?.__typename === "ShelfLayout" ? ProductReviewsShelf : ProductReviewsCard;
  return (
    <TrackingPixel
      // The same when a list that took it away while scrolling brings it back: that is no other visit.
      id={`reviews ${id}`}
      onImpression={() =>
        reportImpression({ ...store, entityType: EntityType.StoreSection }, ReviewsUIComponent.ReviewsSection)
      }
    >
      <ScreenWidthContainer
        paddingHorizontal="screen-margin"
        paddingVertical={bgColor ? "space-32" : undefined}
        style={bgColor ? { backgroundColor: bgColor } : undefined}
      >
        <Reviews section={section} onPress={press} />
      </ScreenWidthContainer>
    </TrackingPixel>
  );
}
