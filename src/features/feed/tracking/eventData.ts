// What the reports from inside a section say about it and about what the user saw or pressed there.
import { EntityType } from "@/analytics/vocabulary";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import type { SectionTrackingValues } from "@/features/feed/context/sectionContext";
import { isFeedProductCard, isFeedProductVariantCard } from "@/features/feed/nodes/contentNodeTypes";
import type { Algorithm } from "@/features/feed/serverTypes";
import type { ContentNode, NodePosition } from "@/features/feed/types";
import { isRezeSubject } from "@/features/feed/vocabulary/sections";

/**
 * Turns something seen or pressed in a feed section into the plain data of a report. Each builder
 * starts from the section's own fields in baseEventData and spreads more specific ones over them,
 * so the order inside the object literals decides which value wins. Nothing here sends a report or
 * keeps state: the caller passes the section, feed id and page view id each time, then adds the
 * event type and any advertising ids. Impression ids depend on those inputs alone, so a view and a
 * later press of one card in the same page view get the same id.
 */
export type ProductNode = ContentNode<
  "ProductCard" | "ProductVariantCard" | "ProductLineItem" | "ProductDetailsCard"
>;

/** Something other than a product that was seen or pressed. */
export interface EntityEventData {
  entityId?: string | null;
  entityType: EntityType;
  /** The card or section. */
  item: Partial<NodePosition> & {
    displayHints?: { options?: readonly string[] | null } | null;
    /**
     * Read for the report of a view; a press takes corvaneRezeId below instead.
     */
    reze?: { corvaneId?: string | null } | null;
  };
  containerType?: EntityType;
  containerId?: string;
  entityStatus?: string | null;
  entityHeading?: string | null;
  hasThumbnails?: boolean;
  actionsLabels?: string;
  referral?: boolean;
  /**
   * For the buyer event alone: entityEventData leaves this and the campaign out of its result.
   */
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

/** Where and when something was seen or pressed. */
interface Surroundings {
  section: SectionTrackingValues;
  feedId?: string;
  pageViewUuid: string;
}

/** The same for all reports about one thing during one page view. Without an entity, the section itself. */
export function impressionIdOf(
  { section, pageViewUuid }: Surroundings,
  entityType?: EntityType,
  entityId?: string | null,
) {
  // A missing type or id is dropped, so no stray dash gets in: view-s1 for section s1 itself,
  // view-s1-product-p1 for a product in it.
  const entity = [entityType, entityId].filter(Boolean);
  return [pageViewUuid, section.sectionId, ...entity].join("-");
}

/** Begins every report. */
function baseEventData({ section, feedId }: Surroundings) {
  // Either may be absent, and its fields are then undefined. Where || is used below, a zero is
  // left out as well, whereas the ?? in algorithmData keeps a score of 0.
  const { metadata, subject } = section;
  return {
    // Shared by the rows that were made of one server section.
    sectionId: metadata?.sectionId,
    subSectionId: metadata?.subSectionId,
    sectionFormat: section.sectionFormat,
    sectionYPos: section.sectionYPos,
    feedId,
    subjectId: subject?.subjectId,
    subjectType: subject?.subjectKind,
    brokerId: isRezeSubject(subject) ? safeParseIntOrUndefined(subject.reze?.id) : undefined,
    ...algorithmData(metadata?.algorithm),
    feedAlgorithmId: metadata?.feedAlgorithm?.name || undefined,
    feedAlgorithmScore: metadata?.feedAlgorithm?.score || undefined,
    candidateId: metadata?.candidateId || undefined,
    displayOptions: section.sectionDisplayOptions,
    candidateRank: metadata?.candidateRank || undefined,
  };
}

/**
 * Has all four keys even when their values are undefined, so spreading it over another algorithm's
 * data replaces that as a whole. A card with the name "own" and a null score does not inherit the
 * section's 0.4.
 */
const algorithmData = (algorithm: Algorithm | null | undefined) => ({
  algorithmId: algorithm?.name ?? undefined,
  algorithmScore: algorithm?.score ?? undefined,
  algorithmVersion: algorithm?.version ?? undefined,
  algorithmInferenceId: algorithm?.inferenceId ?? undefined,
});

export function productEventData(place: Surroundings, item: ProductNode) {
  const { id, variantId, reviews, eventData } = item.product;
  // TypeScript narrows item through this constant only while the parameter is never reassigned.
  // Other kinds of product keep the section's algorithm and display options.
  const isCard = isFeedProductCard(item) || isFeedProductVariantCard(item);
  return {
    ...baseEventData(place),
    xPos: item.xPos,
    yPos: item.yPos,
    absoluteYPos: item.absoluteYPos,
    entityId: id,
    entityType: EntityType.Product,
    brokerId: safeParseInt(eventData.brokerId),
    variantId: variantId ? extractIdFromGID(variantId) : undefined,
    impressionId: impressionIdOf(place, EntityType.Product, id),
    isReferral: eventData.isReferral,
    ...(isCard && {
      ...(item.algorithm && algorithmData(item.algorithm)),
      ...(item.showReviews && {
        totalReviews: reviews?.count,
        averageRating: reviews?.averageRating || undefined,
      }),
      displayOptions: item.displayHints?.options,
    }),
  };
}

/**
 * Copies fields one by one, so the press position, the store ids and the referral flag of the
 * entity stay out until the caller adds them.
 */
export function entityEventData(place: Surroundings, { item, ...entity }: EntityEventData) {
  const { entityId, entityType } = entity;
  return {
    ...baseEventData(place),
    entityId,
    entityType,
    xPos: item.xPos,
    yPos: item.yPos,
    absoluteYPos: item.absoluteYPos,
    ...(item.displayHints?.options && { displayOptions: item.displayHints.options }),
    containerType: entity.containerType,
    containerId: entity.containerId,
    impressionId: impressionIdOf(place, entityType, entityId),
    entityStatus: entity.entityStatus ?? undefined,
    entityHeading: entity.entityHeading ?? undefined,
    hasThumbnails: entity.hasThumbnails,
    actionsLabels: entity.actionsLabels,
  };
}

/**
 * Spreads the action as it is, so whatever the caller's object holds ends up in the report. No
 * impression id is added.
 */
export const actionEventData = (place: Surroundings, { displayOptions, ...action }: ActionEventData) => ({
  ...baseEventData(place),
  ...action,
  ...(displayOptions && { displayOptions }),
});

/** Of the section itself, its header or its footer. */
export const sectionEventData = (place: Surroundings, entityType: EntityType) => ({
  ...baseEventData(place),
  entityId: place.section.sectionId,
  entityType,
  xPos: 0,
  yPos: place.section.sectionYPos,
  absoluteYPos: place.section.sectionAbsoluteYPos,
  impressionId: impressionIdOf(place),
});
