import { UserRecommendationContentType } from "@app/schema";
import type { Reze } from "@/features/feed/serverTypes";
import type { FeedbackItem } from "@/features/feedback/sheetData";

/** A store as the feedback sheet takes it. */
export const feedbackItemOf = (reze: Reze): FeedbackItem => ({
  id: reze.id,
  type: UserRecommendationContentType.REZE,
  rezeName: reze.name ?? undefined,
  itemUrl: reze.websiteUrl ?? "",
});
