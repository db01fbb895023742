import { round } from "es-toolkit/math/round";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import type { PageType } from "@/core/currentPage/pageType";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { useActions } from "@/core/state/hooks";

/** The parts of the app that show reviews, as reports name them. */
export const ReviewsUIComponent = {
  ReportReviewButton: "reviews_display_page_more_actions_report_button",
  ReviewsCarouselItem: "reviews_carousel_item",
  ReviewsReportCancelReport: "reviews_display_cancel_report_button",
  ReviewsReportOptionsChange: "reviews_display_submit_report_button",
  ReviewsReportSubmitReport: "reviews_display_submit_report_button",
  ReviewsSection: "reviews_section",
  ReviewsSectionPinnedReview: "reviews_section_pinned_review",
  ReviewsSectionStarsSummary: "reviews_section_stars_summary",
  ReviewsSectionViewAllButton: "reviews_section_view_all_button",
  ReviewsStarsSummary: "reviews_stars_summary",
  RezeReviewsAnalytics: "reze_reviews_analytics",
} as const;
export type ReviewsUIComponent = (typeof ReviewsUIComponent)[keyof typeof ReviewsUIComponent];

/** What the reviews are about, and their sum. */
export interface ReviewedEntity {
  averageRating?: number;
  totalReviews?: number;
  totalRatings?: number;
  entityType: EntityType;
  entityId: string;
}

/** Gives what tells that the reviews of a product or a store were seen, and where: in a part, or on a page as such. */
export function useReportProductReviewData() {
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    report(
      { entityType, entityId, averageRating, ...summary }: ReviewedEntity,
      pageType: PageType | undefined,
      uiComponentType?: ReviewsUIComponent,
    ) {
      reportEvent({
        type: "reviews_product_impression",
        ...summary,
        averageRating: Number.isFinite(averageRating) ? round(averageRating as number, 2) : undefined,
        pageType,
        uiComponentType,
        ...(entityType === EntityType.Product
          ? { corvaneProductId: String(extractIdFromGID(entityId)) }
          : { entityType, entityId }),
      });
    },
  })).send.report;
}

/** Gives what tells that a part with reviews was seen. */
export function useReportComponentImpression() {
  const report = useReportProductReviewData();
  const { getPageType } = useCurrentPageData();
  return useActions(() => ({
    report: (entity: ReviewedEntity, component: ReviewsUIComponent) =>
      report(entity, getPageType(), component),
  })).send.report;
}

/** Gives what tells that such a part was used. The action runs after the report. */
export function useReportAndPerformInteraction() {
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    report({ entityType, entityId }: ReviewedEntity, component: ReviewsUIComponent, action?: () => void) {
      reportEvent({ type: "entity_interaction", entityType, entityId, interactionValue: component });
      action?.();
    },
  })).send.report;
}

interface ReportedReview {
  /** Empty when the app can't show the product. */
  productId: string;
  /** Of its published version. */
  reviewVersionId: string;
  /** Of the search and the filters that it was found with. */
  filterQueryId?: string;
  xPos: number;
  yPos: number;
}

/** Gives what tells that a single review was seen or pressed. */
export function useReportReviewImpressionOrInteraction() {
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    report(kind: "impression" | "interaction", { productId, reviewVersionId, ...place }: ReportedReview) {
      reportEvent({
        type: kind === "impression" ? "entity_recommendation_impressions" : "entity_recommendation_clicks",
        entityType: EntityType.Product,
        entityId: productId,
        isProductDiscoverable: !!productId,
        containerType: "review",
        containerId: reviewVersionId,
        ...place,
      });
    },
  })).send.report;
}
