import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import { redactQueryString } from "@/core/redactQueryString";
import { useActions, useConst } from "@/core/state/hooks";
import type { ProductModel } from "@/features/feed/types";
import { getAdTracking } from "@/features/lists/reports/adTracking";
import { randomUUID } from "@/platform/random";
import type { ResultEntity, ResultPosition, ResultProduct, SearchEventLogger } from "./searchAnalytics";

const DISCOVERY = "discovery_search";

/** Whose ids are texts, which can be what the user has typed. */
const texts: readonly EntityType[] = [
  EntityType.RezeSearchTerm,
  EntityType.SearchTerm,
  EntityType.SearchSoftAutoCorrection,
  EntityType.SearchHardAutoCorrection,
];

type ReportTap = (
  tapped: ResultEntity | ResultProduct,
  entity: Pick<ResultEntity, "entityId" | "entityType">,
) => void;

interface Options {
  sectionId?: string;
  /** For lists that hold no results: tells of a press in another way. */
  reportTap?: ReportTap;
}

/** For a screen with the results of a search. */
export function useModularSearchAnalyticsLogger({
  sectionId = DISCOVERY,
  reportTap: reportOtherwise,
}: Options = {}): SearchEventLogger {
  const { reportEvent } = useQuillet();
  const buyer = useBuyerEvent();
  const session = useConst(() => ({ serpSessionId: randomUUID(), serpMicroSessionId: randomUUID() }));

  return useActions((): SearchEventLogger => {
    const reportResult: ReportTap = ({ moduleId, position }, { entityId, entityType }) =>
      reportEvent({
        type: "product_search_serp_result_action",
        ...session,
        actionType: InteractionType.ProductSearchResultClick,
        selectedType: entityType,
        selectedModuleId: moduleId,
        selectedPosition: position.ordinal,
        selectedRowPosition: position.yPos,
        selectedColumnPosition: position.xPos,
        selectedId: entityId,
      });
    const reportTap = reportOtherwise ?? reportResult;

    return {
      onEntityTapped(tapped) {
        const entity = reportableEntity(tapped, sectionId);
        reportTap(tapped, entity);
        buyer.entityClicked(entity);
      },
      onEntityViewed(seen) {
        const { adResponseId, corvaneRezeId, ...entity } = reportableEntity(seen, sectionId);
        const data = { ...containerOf(seen), ...entity };
        reportEvent({ type: "entity_recommendation_impressions", ...data });
        buyer.entityImpression({ ...data, adResponseId, corvaneRezeId });
      },
      onProductTapped(tapped, entityType) {
        const { product, position } = tapped;
        const { adMetadata, brokerId, corvaneRezeId, productIds } = product.eventData;
        const entity = { ...entityOf(product), ...(entityType && { entityType }) };
        reportTap(tapped, entity);
        buyer.entityClicked({
          ...entity,
          ...placeOf(position, sectionId),
          brokerId: safeParseInt(brokerId),
          corvaneRezeId,
          adResponseId: adMetadata?.adResponseId,
          campaignId: adMetadata?.campaignHandle,
          productIds,
        });
      },
      onProductViewed(seen) {
        const { product, position } = seen;
        const { adMetadata, brokerId, corvaneRezeId, productIds, isRestricted, isReferral } =
          product.eventData;
        const data = {
          ...containerOf(seen),
          ...entityOf(product),
          ...placeOf(position, sectionId),
          brokerId: safeParseInt(brokerId),
          averageRating: product.reviews?.averageRating,
          totalReviews: product.reviews?.count,
          ...getAdTracking(adMetadata),
          isRestricted,
          isReferral,
          ...(corvaneRezeId && { corvaneRezeId }),
        };
        reportEvent({ type: "entity_recommendation_impressions", ...data });
        buyer.entityImpression({ ...data, adResponseId: adMetadata?.adResponseId, productIds });
      },
      onSurveyRatingTapped: ({ surveyId, rating }) =>
        reportEvent({ type: "csat_survey_rating_submitted", customerSatisfactionSurveyId: surveyId, rating }),
      onSurveyFeedbackSubmitted: ({ surveyId, ...feedback }) =>
        reportEvent({
          type: "csat_survey_feedback_submitted",
          customerSatisfactionSurveyId: surveyId,
          ...feedback,
        }),
    };
  }).send;
}

const placeOf = ({ ordinal, xPos, yPos }: ResultPosition, sectionId: string) => ({
  sectionId,
  sectionYPos: ordinal,
  xPos,
  yPos,
});

const containerOf = ({ moduleId }: { moduleId: string }) => ({
  containerId: moduleId,
  containerType: EntityType.DiscoverySearch,
});

/** Without what a user may have typed of private things. */
const reportableEntity = ({ moduleId: _, position, ...entity }: ResultEntity, sectionId: string) => ({
  ...entity,
  ...placeOf(position, sectionId),
  entityId: texts.includes(entity.entityType) ? (redactQueryString(entity.entityId) ?? "") : entity.entityId,
});

/** What several stores sell is one thing to the reports. */
const entityOf = ({ id, eventData: { universalProductId } }: ProductModel) =>
  universalProductId
    ? { entityId: universalProductId, entityType: EntityType.UniversalProduct }
    : { entityId: id, entityType: EntityType.Product };
