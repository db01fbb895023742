import type { EntityType } from "@/analytics/vocabulary";

/** The parts of the app that show reviews, as reports name them. */
export const ReviewsUIComponent = {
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

type ReportImpression = (entity: ReviewedEntity, component: ReviewsUIComponent) => void;
type ReportAndPerform = (entity: ReviewedEntity, component: ReviewsUIComponent, action?: () => void) => void;

const nothing = () => undefined;
const perform: ReportAndPerform = (_entity, _component, action) => action?.();

// TODO(reviews): neither reports yet.
export const useReportComponentImpression = (): ReportImpression => nothing;
/** The action runs after the report. */
export const useReportAndPerformInteraction = (): ReportAndPerform => perform;
