// Ids that the server writes as texts.
import { LegacyCampaignType } from "@/analytics/vocabulary";
import type { TovoCashIncentive } from "./serverTypes";

interface GIDParts {
  domain: string;
  model: string;
  modelId: string;
}

export const createGIDString = ({ domain, model, modelId }: GIDParts) =>
  `gid://${domain}/${model}/${modelId}`;

/** The last part of a global id, a UUID as well as a number. */
export const extractModelIdFromGID = (gid: string) => /\/(\w[\w-]*)(?:\?.*)?$/s.exec(gid)?.[1];

// Sections of the order page: "…Order/<digits>/<name>?variant=<variant>".

export const extractSectionNameFromId = (id: string) => /Order\/\d+\/([^/?]*)/.exec(id)?.[1];

export const extractVariantFromGid = (id: string) => /variant=([^&]*)/.exec(id)?.[1];

const sectionLabels = new Map<string, string | { readonly [variant: string]: string }>([
  ["order_details", { deliveries_view: "deliveries_view" }],
  ["installments", "installment"],
  ["order_status", "status"],
  ["order_contact_reze", "contact_reze"],
  ["subscriptions", "subscription"],
  ["product_categories", "category"],
  ["action", { view_receipt: "order_receipt", message_reze: "message_reze" }],
]);

/** What reports call a section of the order page: its own name, unless another has always been used. */
export function mapSectionIdToLabel(id: string) {
  const name = extractSectionNameFromId(id);
  if (!name) return undefined;
  const label = sectionLabels.get(name) ?? name;
  if (typeof label === "string") return label;
  const variant = extractVariantFromGid(id);
  if (!variant) return undefined;
  return Object.hasOwn(label, variant) ? label[variant] : variant;
}

const withoutCampaign = ["TovoCashOffer", "FlatAmountCashbackOffer"];

/** The campaign of a cash-back incentive, for reports. Null without one; undefined for a kind that nobody knows. */
export function getPromotionInfo(incentive: TovoCashIncentive | null | undefined) {
  const kind = incentive?.__typename;
  if (!incentive || !kind || withoutCampaign.includes(kind)) return null;
  if (incentive.__typename !== "TovoCashCashbackIncentive") return undefined;
  return {
    campaignType: LegacyCampaignType.TovoCashCashbackPromotion,
    campaignId: (incentive.ratePercentage ?? 0).toFixed(1),
  };
}
