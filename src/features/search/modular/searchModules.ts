import { RecommendationContext } from "@app/schema";
import { toProduct } from "@/features/feed/products/toProduct";
import type { ProductModel } from "@/features/feed/types";
import type { SearchModuleFragment } from "./search.generated";

export const ITEMS_PER_ROW_IN_PRODUCT_LIST_MODULE = 2;

type ServerModule<Name extends SearchModuleFragment["__typename"]> = Extract<
  SearchModuleFragment,
  { __typename: Name }
>;
type Store = NonNullable<ServerModule<"ProductSearchModuleMerchantList">["shops"]>[number];

/** One row of the results. */
export type SearchModule = { key: string; moduleId: string } & (
  | { type: "ProductRow"; products: readonly ProductModel[]; yPos: number }
  | { type: "MerchantList"; title?: string | null; shops: readonly Store[] }
  | { type: "EmptyResult" }
  | { type: "RelatedSearches"; title?: string | null; terms: readonly string[] }
  | { type: "SoftAutoCorrection"; suggestedQuery: string }
  | { type: "HardAutoCorrection"; suggestedQuery: string; originalQuery: string }
);

/** What the server found, as the rows of a list. Kinds that the app doesn't know are left out. */
export function toSearchModules(nodes: readonly SearchModuleFragment[], cardWidth: number): SearchModule[] {
  let rowsBefore = 0;
  return nodes.flatMap((node): SearchModule[] => {
    switch (node.__typename) {
      case "ProductSearchModuleProductList": {
        const rows = toProductRows(node, cardWidth, rowsBefore);
        rowsBefore += rows.length;
        return rows;
      }
      case "ProductSearchModuleMerchantCard":
        return node.reze ? [{ ...idsOf(node), type: "MerchantList", shops: [node.reze] }] : [];
      case "ProductSearchModuleMerchantList":
        return node.shops?.length
          ? [{ ...idsOf(node), type: "MerchantList", title: node.title, shops: node.shops }]
          : [];
      case "ProductSearchModuleRelatedSearches": {
        const terms = node.suggestions?.flatMap(({ term }) => term ?? []) ?? [];
        return terms.length ? [{ ...idsOf(node), type: "RelatedSearches", title: node.title, terms }] : [];
      }
      case "ProductSearchModuleSoftAutoCorrection": {
        const { suggestedQuery } = node;
        return suggestedQuery ? [{ ...idsOf(node), type: "SoftAutoCorrection", suggestedQuery }] : [];
      }
      case "ProductSearchModuleHardAutoCorrection": {
        const { suggestedQuery, originalQuery } = node;
        return suggestedQuery && originalQuery
          ? [{ ...idsOf(node), type: "HardAutoCorrection", suggestedQuery, originalQuery }]
          : [];
      }
      case "ProductSearchModuleEmptyResult":
        return [{ ...idsOf(node), type: "EmptyResult" }];
      default:
        return [];
    }
  });
}

const idsOf = ({ id }: { id: string }) => ({ key: id, moduleId: id });

function toProductRows(
  { id, products }: ServerModule<"ProductSearchModuleProductList">,
  imageWidth: number,
  rowsBefore: number,
): SearchModule[] {
  const found = products?.flatMap(({ product }) => product ?? []) ?? [];
  const perRow = ITEMS_PER_ROW_IN_PRODUCT_LIST_MODULE;
  const sectionData = {
    sectionId: "discovery_search",
    recommendationContext: RecommendationContext.MULTI_BROKER,
  };
  return Array.from({ length: Math.ceil(found.length / perRow) }, (_, row) => ({
    key: `${id} ${row}`,
    moduleId: id,
    type: "ProductRow",
    yPos: rowsBefore + row,
    products: found
      .slice(row * perRow, (row + 1) * perRow)
      .map((product, xPos) => toProduct({ product, imageWidth, xPos, yPos: rowsBefore + row, sectionData })),
  }));
}
