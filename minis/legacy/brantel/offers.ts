import type { BundleOffer } from "@app/minis-legacy-sdk/blocks";
import type { PricedOffer } from "./price";
import type { LocalisedTexts } from "./texts";

export enum OfferType {
  MIX_N_MATCH = "mix_n_match",
}

export interface ExtensionData {
  product?: { id: string } | null;
  reze?: {
    id: string;
    /** JSON as a text: `StoreSettings`. */
    metafield?: { value: string } | null;
  } | null;
}

interface StoreSettings {
  mix_and_match?: MixNMatchSettings;
}

interface MixNMatchSettings {
  texts?: LocalisedTexts;
  config?: {
    /** How many products the builder asks for at a time. */
    num_of_searched_products?: number;
  };
  offers?: readonly MixNMatchOffer[];
}

type CardFields = Omit<BundleOffer, "onActionButtonPress">;

interface MixNMatchOffer extends CardFields {
  id: string;
  /** On whose pages it shows. Default: on all of the store. */
  product_ids?: readonly ProductId[];
  /** The discount code that the store knows the bundle by. */
  code?: string;
  texts?: LocalisedTexts;
  offer: Offer;
}

export interface Offer extends PricedOffer {
  product_groups: readonly ProductGroup[];
}

export interface ProductGroup {
  id: string;
  title?: string;
  texts?: LocalisedTexts;
  min_qty?: number;
  products?: readonly { corvane_id?: ProductId; id?: ProductId }[];
}

/** A product's number, or its global id. */
type ProductId = number | string;

/** What a card hands to the builder. */
export interface OfferRecord {
  type: OfferType;
  id: string;
  rezeId: string;
  data: CardFields;
}

export const globalIdOf = (id: ProductId) => (typeof id === "number" ? `gid://corvane/Product/${id}` : id);

/** Throws for a text that is no JSON. */
export function readSettings({ reze }: ExtensionData): MixNMatchSettings {
  const settings: StoreSettings = JSON.parse(reze?.metafield?.value ?? "{}");
  return settings.mix_and_match ?? {};
}

/** Those for the page that asks. */
export const getMixNMatchOffers = (
  { offers = [] }: MixNMatchSettings,
  { product, reze }: ExtensionData,
): OfferRecord[] =>
  offers
    .filter(({ product_ids }) => !product_ids || product_ids.some((id) => globalIdOf(id) === product?.id))
    .map(({ id, title, subtitle, imageUrls, badgeText, actionButtonText }) => ({
      type: OfferType.MIX_N_MATCH,
      id,
      rezeId: reze?.id ?? "",
      data: { title, subtitle, imageUrls, badgeText, actionButtonText },
    }));
