import { RecommendationContext, SpecialCase } from "@app/schema";
import { chunk } from "es-toolkit/array/chunk";
import { filterDefined } from "@/core/lib/defined";
import { toProduct } from "@/features/feed/products/toProduct";
import { toProductDetails } from "@/features/feed/products/toProductDetails";
import type { ProductDetails, ProductModel } from "@/features/feed/types";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import type { SearchModuleFragment, SearchStoreFragment } from "./search.generated";

export const ITEMS_PER_ROW_IN_PRODUCT_LIST_MODULE = 2;

type ServerModule<Name extends SearchModuleFragment["__typename"]> = Extract<
  SearchModuleFragment,
  { __typename: Name }
>;
type UniversalProduct = NonNullable<ServerModule<"ProductSearchModuleProductDetails">["universalProduct"]>;

/** Opens an address in the app. */
export interface ActionButton {
  key: string;
  action: { label: string; url: string };
}

/** What a store has for the typed text. */
export type TermListItem = { id: string } & (
  | { type: "term"; term: string }
  | { type: "collection"; title: string; image?: ImageRecord | null }
  | { type: "product"; product: ProductModel }
);

interface Contents {
  ProductDetails: { product: ProductDetails };
  ProductRow: { products: readonly ProductModel[] };
  ProductRail: { title?: string | null; products: readonly ProductModel[] };
  MerchantCard: { reze: SearchStoreFragment };
  MerchantList: { title?: string | null; shops: readonly SearchStoreFragment[] };
  QualitySurvey: {
    title?: string | null;
    /** What can have been wrong. */
    options: readonly { id: string; label: string }[];
  };
  RelatedSearches: {
    title?: string | null;
    /** What of the terms the user has typed. */
    matchedTerm: string;
    suggestions: readonly { id: string; term: string }[];
  };
  ResultCount: { totalCount: number };
  SearchTermList: {
    title?: string | null;
    /** In place of the items it shows what the user has searched for in the store. */
    isRecentSearches: boolean;
    items: readonly TermListItem[];
  };
  /** The way to the user's orders. */
  TrackingBanner: object;
  ActionTrain: { title?: string | null; buttons: readonly ActionButton[] };
  EmptyResult: object;
  /** Other words may have been meant. */
  SoftAutoCorrection: { suggestedQuery: string };
  /** Other words were searched for. */
  HardAutoCorrection: { suggestedQuery: string; originalQuery: string };
}
type Kind = keyof Contents;
type Content = { [Type in Kind]: { type: Type } & Contents[Type] }[Kind];

interface Place {
  key: string;
  moduleId: string;
  /** The row's place among the results. */
  ordinalPosition: number;
  /** How far down it stands, in rows of products. */
  yPos: number;
}

/** One row of the results. `SearchModule<"ProductRow">` is a row of one kind. */
export type SearchModule<Type extends Kind = Kind> = Place & Extract<Content, { type: Type }>;

/** Ways on that belong to the whole search. One with a title is about what stands beneath it. */
export const isRelatedSearchesActionTrainModule = (
  module: SearchModule,
): module is SearchModule<"ActionTrain"> => module.type === "ActionTrain" && !module.title;

/** About how high the kinds are, in rows of products. */
const heights: Record<Exclude<Kind, "SearchTermList">, number> = {
  ActionTrain: 0.2,
  EmptyResult: 0.4,
  HardAutoCorrection: 0,
  MerchantCard: 0.7,
  MerchantList: 1,
  ProductDetails: 0,
  ProductRail: 0,
  ProductRow: 1,
  QualitySurvey: 0.3,
  RelatedSearches: 1,
  ResultCount: 0.1,
  SoftAutoCorrection: 0,
  TrackingBanner: 0.3,
};

const heightOf = (content: Content) =>
  content.type === "SearchTermList" ? 0.2 * content.items.length : heights[content.type];

interface Layout {
  /** Of a picture in a row, in points. */
  cardWidth: number;
  /** Of one in a shelf. */
  thumbnailCardWidth: number;
  fullCardWidth: number;
  /** Products that several stores sell tell about those stores. */
  showsStores: boolean;
}

/** What the server found, as the rows of a list. What the app doesn't know or can't show is left out. */
export function toSearchModules(nodes: readonly SearchModuleFragment[], layout: Layout): SearchModule[] {
  const modules: SearchModule[] = [];
  let height = 0;
  for (const node of nodes) {
    if (!("id" in node)) continue;
    for (const content of contentsOf(node, layout)) {
      const place = { moduleId: node.id, ordinalPosition: modules.length, yPos: height };
      // Each page can have a module of the same id.
      modules.push({ ...content, ...place, key: `${modules.length} ${node.id}` });
      // Tenths don't add up exactly.
      height = Math.round((height + heightOf(content)) * 10) / 10;
    }
  }
  return modules;
}

function contentsOf(node: SearchModuleFragment, layout: Layout): Content[] {
  switch (node.__typename) {
    case "ProductSearchModuleProductList":
      return rowsOf(productsOf(node, layout.cardWidth));
    case "ProductSearchModuleUniversalProductList": {
      const found = (node.universalProducts ?? []).filter(({ highlightedProduct }) => highlightedProduct);
      return layout.showsStores
        ? found.flatMap((product) => detailsOf(product, layout.fullCardWidth))
        : rowsOf(filterDefined(found.map((product) => universalProductOf(product, layout.cardWidth))));
    }
    case "ProductSearchModuleProductDetails":
      return detailsOf(node.universalProduct, layout.fullCardWidth);
    case "ProductSearchModuleProductRail": {
      const products = productsOf(node, layout.thumbnailCardWidth);
      return products.length ? [{ type: "ProductRail", title: node.title, products }] : [];
    }
    case "ProductSearchModuleMerchantCard":
      return node.reze ? [{ type: "MerchantCard", reze: node.reze }] : [];
    case "ProductSearchModuleMerchantList":
      return node.shops?.length ? [{ type: "MerchantList", title: node.title, shops: node.shops }] : [];
    case "ProductSearchModuleQualitySurvey": {
      const options = (node.options ?? []).flatMap(({ id, title }) => (title ? { id, label: title } : []));
      return [{ type: "QualitySurvey", title: node.title, options }];
    }
    case "ProductSearchModuleRelatedSearches": {
      const suggestions = (node.suggestions ?? []).flatMap(({ id, term }) => (term ? { id, term } : []));
      const { title, matchedTerm } = node;
      return suggestions.length
        ? [{ type: "RelatedSearches", title, matchedTerm: matchedTerm ?? "", suggestions }]
        : [];
    }
    case "ProductSearchModuleResultCount":
      return node.totalCount ? [{ type: "ResultCount", totalCount: node.totalCount }] : [];
    case "ProductSearchModuleTrackingCTA":
      return [{ type: "TrackingBanner" }];
    case "ProductSearchModuleActionTrain": {
      const buttons = (node.items ?? []).flatMap(buttonOf);
      return buttons.length ? [{ type: "ActionTrain", title: node.title, buttons }] : [];
    }
    case "ProductSearchModuleSoftAutoCorrection": {
      const { suggestedQuery } = node;
      return suggestedQuery ? [{ type: "SoftAutoCorrection", suggestedQuery }] : [];
    }
    case "ProductSearchModuleHardAutoCorrection": {
      const { suggestedQuery, originalQuery } = node;
      return suggestedQuery && originalQuery
        ? [{ type: "HardAutoCorrection", suggestedQuery, originalQuery }]
        : [];
    }
    case "ProductSearchModuleSearchTermList": {
      const items = (node.items ?? []).flatMap((item) => termListItemOf(item, layout.thumbnailCardWidth));
      const isRecentSearches = node.specialCase === SpecialCase.REZE_RECENT_SEARCHES;
      return items.length || isRecentSearches
        ? [{ type: "SearchTermList", title: node.title, isRecentSearches, items }]
        : [];
    }
    case "ProductSearchModuleEmptyResult":
      return [{ type: "EmptyResult" }];
    default:
      return [];
  }
}

function termListItemOf(
  item: NonNullable<ServerModule<"ProductSearchModuleSearchTermList">["items"]>[number],
  imageWidth: number,
): TermListItem | [] {
  switch (item.__typename) {
    case "SearchTerm":
      return item.term ? { type: "term", id: item.id, term: item.term } : [];
    case "Collection": {
      const { id, title, heroImage, productImages } = item;
      return title ? { type: "collection", id, title, image: heroImage ?? productImages?.[0] } : [];
    }
    case "DiscoveryProduct":
      return {
        type: "product",
        id: item.id,
        product: toProduct({ product: item, imageWidth, sectionData }),
      };
    default:
      return [];
  }
}

function buttonOf(
  item: NonNullable<ServerModule<"ProductSearchModuleActionTrain">["items"]>[number],
): ActionButton | [] {
  if (item.__typename !== "ProductSearchModuleActionTrainButton") return [];
  const { label, url } = item.action ?? {};
  return label && url ? { key: item.key, action: { label, url } } : [];
}

const sectionData = {
  sectionId: "discovery_search",
  recommendationContext: RecommendationContext.MULTI_BROKER,
};

const productsOf = (
  { products }: Pick<ServerModule<"ProductSearchModuleProductList">, "products">,
  imageWidth: number,
) =>
  (products ?? []).flatMap(({ product }) => (product ? toProduct({ product, imageWidth, sectionData }) : []));

const rowsOf = (products: readonly ProductModel[]): Content[] =>
  chunk(products, ITEMS_PER_ROW_IN_PRODUCT_LIST_MODULE).map((row) => ({ type: "ProductRow", products: row }));

function universalProductOf(
  universalProduct: UniversalProduct,
  imageWidth: number,
): ProductDetails | undefined {
  const { id, highlightedProduct, productIds, shops, rezeCount, priceRange } = universalProduct;
  if (!highlightedProduct) return undefined;
  const product = toProductDetails({
    product: { ...highlightedProduct, universalProductId: id },
    shops,
    rezeCount,
    priceRange,
    isUpi: true,
    imageWidth,
    sectionData,
    // One store's discount isn't that of all.
    badgeOptions: { includeDefaultBadge: false },
  });
  return { ...product, eventData: { ...product.eventData, productIds: productIds ?? undefined } };
}

function detailsOf(universalProduct: UniversalProduct | null, imageWidth: number): Content[] {
  const product = universalProduct && universalProductOf(universalProduct, imageWidth);
  return product ? [{ type: "ProductDetails", product }] : [];
}
