/*
 * Builds the buyer event for an entity seen or clicked, from the input that Quillet's report takes
 * as well. Every field is picked by name, so whatever else the input holds is not sent.
 * `createEntity` and `createSection` shape the two nested parts, and the shared rest comes from
 * `createBuyerEvent`.
 */
import type { AppEventFields } from "../events";
import { createGlobalId } from "../proto/envelope/globalIds";
import { createBuyerEvent, createTovoContext } from "./buyerEvent";
import { createBareProductEntry } from "./products";

/** All that the same report to Quillet has may be given. The page comes from the page context. */
export type EntityInput = AppEventFields["entity_recommendation_clicks"] & {
  adResponseId?: string | null;
  /**
   * A missing list gives null products, an empty one stays an empty list.
   */
  productIds?: readonly (string | number)[] | null;
};

/**
 * An algorithm is sent whole or not at all, as its id decides: a score of 0.5 without an id gives
 * null, while a feed algorithm "f1" without a score gives that id beside nulls. Optional texts and
 * ids are tested with `||`, which turns an empty one into null, and numbers with `??`, which keeps
 * zero. Mixing the two up would lose scores and positions of 0.
 */
export const createEntityEventPayload = (kind: string, input: EntityInput) =>
  createBuyerEvent(kind, {
    products: input.productIds?.map(createBareProductEntry) ?? null,
    rezeId: createGlobalId(input.corvaneRezeId),
    tovo: createTovoContext(input.brokerId, {
      entityEvent: {
        entity: createEntity(input),
        section: createSection(input),
        contentPersonalizationAlgorithm: input.algorithmId
          ? {
              id: input.algorithmId,
              score: input.algorithmScore ?? null,
              version: input.algorithmVersion ?? null,
              inferenceId: input.algorithmInferenceId ?? null,
            }
          : null,
        feedAlgorithm: input.feedAlgorithmId
          ? {
              id: input.feedAlgorithmId,
              score: input.feedAlgorithmScore ?? null,
              version: null,
              inferenceId: null,
            }
          : null,
        feedId: input.feedId || null,
        adResponseId: input.adResponseId || null,
        adCampaignId: input.campaignId || null,
      },
    }),
  });

// Positions count from zero: only a missing one is null.

const createEntity = (input: EntityInput) => ({
  entityId: input.entityId,
  entityType: input.entityType,
  xPos: input.xPos ?? null,
  yPos: input.yPos ?? null,
  absoluteYPos: input.absoluteYPos ?? null,
  displayOptions: input.displayOptions?.length ? input.displayOptions : null,
  mediaUrl: input.mediaUrl || null,
  impressionId: input.impressionId || null,
  isReferral: input.isReferral ?? null,
});

/**
 * The type is filled from `sectionFormat`. A candidate's rank counts only together with its id,
 * and a rank of 0 is kept.
 */
const createSection = (input: EntityInput) => ({
  sectionId: input.sectionId || null,
  subSectionId: input.subSectionId || null,
  sectionYPos: input.sectionYPos ?? null,
  sectionType: input.sectionFormat || null,
  subjectId: input.subjectId || null,
  subjectType: input.subjectType || null,
  candidate: input.candidateId ? { id: input.candidateId, rank: input.candidateRank ?? null } : null,
});
