import { useRef } from "react";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import { useActions, useConst } from "@/core/state/hooks";
import type { ProductModel } from "@/features/feed/types";
import { randomUUID } from "@/platform/random";
import type { ProductSearchLogger } from "./productSearchAnalytics";

interface Store {
  rezeId: string;
  /** The store's id with the commerce platform, once it is known. */
  corvaneId?: string | null;
}

const SECTION = "reze_search";

/** For a screen with a store's products. What the user typed stays out of the reports. */
export function useRezeProductSearchAnalyticsLogger({ rezeId, corvaneId }: Store): ProductSearchLogger {
  const { reportEvent } = useQuillet();
  const buyer = useBuyerEvent();
  const serpSessionId = useConst(randomUUID);
  /** Since the filters last changed. */
  const session = useRef({ id: serpSessionId, productIds: [] as string[] });

  return useActions((): { [Name in keyof ProductSearchLogger]: ProductSearchLogger[Name] } => {
    const interact = (interactionType: InteractionType, interactionValue = rezeId) =>
      reportEvent({ type: "interaction", interactionType, interactionValue });
    const entityOf = ({ id, eventData: { xPos, yPos } }: ProductModel) => ({
      entityId: id,
      entityType: EntityType.Product,
      brokerId: safeParseInt(rezeId),
      corvaneRezeId: safeParseIntOrUndefined(corvaneId),
      sectionId: SECTION,
      xPos,
      yPos,
    });
    return {
      onSearchBarTapped: () => interact(InteractionType.RezeSearchTapped),
      onStartSession() {
        session.current = { id: randomUUID(), productIds: [] };
      },
      onSearchResultsReceived({ productIds }) {
        session.current.productIds.push(...productIds);
      },
      onSearchResultImpression(product) {
        const entity = entityOf(product);
        reportEvent({ type: "entity_recommendation_impressions", ...entity });
        buyer.entityImpression(entity);
      },
      onSearchResultTapped(product) {
        const entity = entityOf(product);
        reportEvent({
          type: "product_search_serp_result_action",
          actionType: InteractionType.ProductSearchResultClick,
          serpSessionId,
          serpMicroSessionId: session.current.id,
          selectedId: product.id,
          selectedType: entity.entityType,
          selectedModuleId: SECTION,
          selectedPosition: session.current.productIds.indexOf(product.id),
          selectedColumnPosition: entity.xPos,
          selectedRowPosition: entity.yPos,
        });
        buyer.entityClicked(entity);
      },
      onSearchFilterTapped: (key) => interact(InteractionType.OpenFilterModule, key),
      onSearchFilterSubmit: (filters) =>
        interact(InteractionType.SearchFilterSubmit, Object.keys(filters).sort().join()),
    };
  }).send;
}
