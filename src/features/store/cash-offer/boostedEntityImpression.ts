import type { PageType } from "@/core/currentPage/pageType";
import { isDefined } from "@/core/lib/defined";
import { parseValue } from "@/core/money";

export const BoostedEntity = { Store: "store", Product: "product" } as const;
export type BoostedEntity = (typeof BoostedEntity)[keyof typeof BoostedEntity];

interface Options {
  boostedEntity: BoostedEntity;
  rezeId?: string | null;
  /** What raises the cash reward. */
  boostCampaign?: {
    boostedCash: { amount: string };
    adMetadata?: { campaignHandle?: string | null } | null;
  } | null;
  pageType: PageType;
  pageViewUuid: string;
}

/** The report that a store or a product with a raised cash reward was seen; null for all others. */
export const boostedEntityImpression = ({
  boostedEntity,
  rezeId,
  boostCampaign,
  pageType,
  pageViewUuid,
}: Options) =>
  isDefined(boostCampaign) && isDefined(rezeId)
    ? ({
        type: "boosted_entity_impression",
        entityType: boostedEntity,
        entityId: rezeId,
        maxRedeemableCash: parseValue(boostCampaign.boostedCash.amount),
        boostCampaignId: boostCampaign.adMetadata?.campaignHandle,
        pageType,
        pageViewUuid,
      } as const)
    : null;
