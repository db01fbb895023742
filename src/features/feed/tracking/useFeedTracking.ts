import type { EntityType, InteractionType, PageType } from "@/analytics/vocabulary";
import type { ContentNode, NodePosition } from "@/features/feed/types";

type ProductNode = ContentNode<
  "ProductCard" | "ProductVariantCard" | "ProductLineItem" | "ProductDetailsCard"
>;

/** Something other than a product that was seen or pressed. */
export interface EntityEventData {
  entityId?: string | null;
  entityType: EntityType;
  /** The card or section. */
  item: Partial<NodePosition> & {
    displayHints?: { options?: readonly string[] | null } | null;
    reze?: { corvaneId?: string | null } | null;
  };
  containerType?: EntityType;
  containerId?: string;
  entityStatus?: string | null;
  entityHeading?: string | null;
  hasThumbnails?: boolean;
  actionsLabels?: string;
  referral?: boolean;
  adResponseId?: string | null;
  campaignId?: string | null;
  // Of presses:
  xPos?: number;
  corvaneRezeId?: string | null;
  brokerId?: string | null;
}

/** An action of the section, such as a button that a swipe uncovers. */
export interface ActionEventData extends NodePosition {
  entityId: string;
  entityType: EntityType;
  displayOptions?: readonly string[] | null;
  actionsLabels?: string;
}

export interface FeedTracking {
  productViewed: (item: ProductNode) => void;
  productPressed: (item: ProductNode) => void;
  entityViewed: (data: EntityEventData) => void;
  entityPressed: (data: EntityEventData) => void;
  entityActionImpressed: (data: ActionEventData) => void;
  entityActionPressed: (data: ActionEventData) => void;
  entityLongPressed: (data: {
    entityId: string;
    entityType: EntityType;
    blurred?: boolean;
    brokerId?: number;
  }) => void;
  sectionViewed: () => void;
  sectionPressed: () => void;
  sectionHeaderPressed: () => void;
  sectionFooterPressed: () => void;
  interaction: (data: {
    interactionType: InteractionType;
    entityId: string;
    entityType: EntityType;
    pageType?: PageType;
    pageViewUuid?: string;
  }) => void;
}

const nothing = () => undefined;
const silent: FeedTracking = {
  productViewed: nothing,
  productPressed: nothing,
  entityViewed: nothing,
  entityPressed: nothing,
  entityActionImpressed: nothing,
  entityActionPressed: nothing,
  entityLongPressed: nothing,
  sectionViewed: nothing,
  sectionPressed: nothing,
  sectionHeaderPressed: nothing,
  sectionFooterPressed: nothing,
  interaction: nothing,
};

/** Reports from inside a section of the server-driven feed. */
// TODO(feed tracking): reports nothing.
export const useFeedTracking = (): FeedTracking => silent;
