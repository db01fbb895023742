import { createContext, type ReactNode, useContext } from "react";
import type { EntityType } from "@/analytics/vocabulary";
import type { ProductModel } from "@/features/feed/types";

/** Where something stands in its module, and the module among the results. */
export interface ResultPosition {
  ordinal: number;
  xPos: number;
  yPos: number;
}

export interface ResultEntity {
  moduleId: string;
  /** Of a text, the text itself. */
  entityId: string;
  entityType: EntityType;
  position: ResultPosition;
  brokerId?: number;
  corvaneRezeId?: number;
  adResponseId?: string | null;
  campaignId?: string | null;
}

export interface ResultProduct {
  moduleId: string;
  product: ProductModel;
  position: ResultPosition;
}

/** Reports what the user sees of the results and does with them. */
export type SearchEventLogger = {
  onEntityTapped: (entity: ResultEntity) => void;
  onEntityViewed: (entity: ResultEntity) => void;
  /** The type is that of a part of the product's card, if that was pressed. */
  onProductTapped: (product: ResultProduct, entityType?: EntityType) => void;
  onProductViewed: (product: ResultProduct) => void;
  onSurveyRatingTapped: (answer: { surveyId: string; rating: 1 | -1 }) => void;
  onSurveyFeedbackSubmitted: (feedback: {
    surveyId: string;
    categories: readonly string[];
    body?: string;
  }) => void;
};

const nothing = () => undefined;

const SearchAnalyticsContext = createContext<SearchEventLogger>({
  onEntityTapped: nothing,
  onEntityViewed: nothing,
  onProductTapped: nothing,
  onProductViewed: nothing,
  onSurveyRatingTapped: nothing,
  onSurveyFeedbackSubmitted: nothing,
});

interface Props {
  context: SearchEventLogger;
  children: ReactNode;
}

export const ModularSearchAnalyticsProvider = ({ context, children }: Props) => (
  <SearchAnalyticsContext value={context}>{children}</SearchAnalyticsContext>
);

export const useModularSearchAnalytics = () => ({ eventLogger: useContext(SearchAnalyticsContext) });
