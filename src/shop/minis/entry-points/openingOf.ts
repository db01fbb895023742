import { type MiniEntryPointLocationEnum, MiniEntryPointTypeEnum } from "@app/schema";
import { CorvaneGID } from "@/navigation/links/globalIds";
import type { MiniEntryPoint, MiniEntryPointParams } from "@/shop/minis/miniAppParams";

/** A way into a mini, as the server places it on a page. */
export interface PlacedEntryPoint {
  readonly __typename: string;
  readonly mini?: { readonly handle: string } | null;
  /** Of a collection. */
  readonly items?: readonly unknown[] | null;
}

export const TYPENAME_TO_TYPE: { readonly [typename: string]: MiniEntryPointTypeEnum | undefined } = {
  MiniLinkEntryPoint: MiniEntryPointTypeEnum.LINK,
  MiniProductOfferCardEntryPoint: MiniEntryPointTypeEnum.PRODUCT_OFFER_CARD,
  MiniDefaultCardEntryPoint: MiniEntryPointTypeEnum.DEFAULT_CARD,
  MiniEventCardV2EntryPoint: MiniEntryPointTypeEnum.EVENT_CARD_V2,
  MiniImageCollectionEntryPoint: MiniEntryPointTypeEnum.IMAGE_COLLECTION,
  MiniImageCollectionV2EntryPoint: MiniEntryPointTypeEnum.IMAGE_COLLECTION_V2,
  MiniVideoCollectionEntryPoint: MiniEntryPointTypeEnum.VIDEO_COLLECTION,
  MiniVideoCollectionV2EntryPoint: MiniEntryPointTypeEnum.VIDEO_COLLECTION_V2,
};

/** What a mini learns of the way by which it was opened. */
export const entryPointDataOf = (
  { __typename, items }: PlacedEntryPoint,
  location: `${MiniEntryPointLocationEnum}`,
): MiniEntryPoint => ({
  location: location as MiniEntryPointLocationEnum,
  type: TYPENAME_TO_TYPE[__typename],
  ...(items && { collectionItems: items }),
});

interface Store {
  readonly corvaneId?: string | null;
  readonly mycorvaneDomain?: string | null;
}

/** What an entry point belongs to: a product, a store or a category. */
export interface EntryPointOwner extends Store {
  readonly __typename?: string;
  readonly id?: string;
  readonly reze?: Store | null;
}

const paramsOfStore = ({ corvaneId, mycorvaneDomain }: Store): MiniEntryPointParams => ({
  ...(corvaneId && { rezeGID: CorvaneGID.reze(corvaneId).URI }),
  ...(mycorvaneDomain && { rezeDomain: mycorvaneDomain }),
});

/** Whatever the owner doesn't tell stays as it is in `base`. */
export function entryPointOwnerToEntryPointParams(
  owner: EntryPointOwner | null | undefined,
  base: MiniEntryPointParams = {},
): MiniEntryPointParams {
  switch (owner?.__typename) {
    case "DiscoveryProduct":
      return {
        ...base,
        ...paramsOfStore(owner.reze ?? {}),
        ...(owner.id && { productGID: CorvaneGID.product(owner.id).URI }),
      };
    case "Reze":
      return { ...base, ...paramsOfStore(owner) };
    case "ProductTaxonomyNode":
      return { ...base, ...(owner.id && { categoryGID: owner.id }) };
    default:
      return base;
  }
}
