import type {
  UserContentReportReason,
  UserRecommendationContentType,
  UserRecommendationHideReason,
} from "@app/schema";
import { type ReadonlySignal, signal } from "@preact/signals-react";
import { createContext, useContext } from "react";

interface Content {
  id: string;
  type: UserRecommendationContentType;
}

export interface RecommendationFeedback {
  /** True while the user has hidden the product, so that its cards are blurred. */
  getBlurredProductSignal: (productId: string) => ReadonlySignal<boolean>;
  getBlurredRezeSignal: (rezeId: string) => ReadonlySignal<boolean>;
  /** Each answers whether the server accepted it. */
  actions: {
    hide: (content: Content & { reason?: UserRecommendationHideReason }) => Promise<boolean>;
    unhide: (content: Content) => Promise<boolean>;
    report: (content: Content & { reason: UserContentReportReason; details?: string }) => Promise<boolean>;
  };
}

const accept = async () => true;

/** Outside its provider nothing is hidden, and every action succeeds without an effect. */
export const RecommendationFeedbackContext = createContext<RecommendationFeedback>({
  getBlurredProductSignal: () => signal(false),
  getBlurredRezeSignal: () => signal(false),
  actions: { hide: accept, unhide: accept, report: accept },
});

export const useRecommendationFeedback = () => useContext(RecommendationFeedbackContext);
