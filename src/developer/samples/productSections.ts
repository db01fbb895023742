import {
  ProductPreview,
  RecommendationContext,
  type ShoppingFeedProductsSection,
  ShoppingFeedSectionLayoutType,
} from "@app/schema";
import { createGIDString } from "@/features/feed/ids";
import { createPartialProduct } from "./partialProducts";
import { createConnection } from "./productVariants";
import type { Sample } from "./Sample";

const grid = (kind: ShoppingFeedSectionLayoutType) => ({
  __typename: "ShoppingFeedSectionGridLayout" as const,
  kind,
  productPreview: ProductPreview.STANDARD,
});

export function mockCustomProductsSectionLayout(layout: string) {
  if (layout === "GRID") return grid(ShoppingFeedSectionLayoutType.GRID);
  if (layout !== "SHELF") return grid(ShoppingFeedSectionLayoutType.SINGLE);
  return {
    __typename: "ShoppingFeedSectionRailLayout" as const,
    kind: ShoppingFeedSectionLayoutType.RAIL,
    productPreview: ProductPreview.STANDARD,
    rows: 1,
  };
}

interface Options {
  /** How it is shown, such as "GRID" or "SHELF". */
  layout: string;
  modelId: string;
  allowContentFeedback?: boolean;
}

/** Products of several stores, as older feeds have them. */
export const mockCustomMultiMerchantSection = ({ layout, modelId, allowContentFeedback = true }: Options) =>
  ({
    __typename: "ShoppingFeedProductsSection",
    id: `gid://tovoapp/ShoppingFeed/products/${modelId}`,
    gid: createGIDString({ domain: "tovoapp", model: "products", modelId }),
    title: "",
    action: { __typename: "ResourceAction", label: "", url: "tovoapp://picked_for_you" },
    layout: mockCustomProductsSectionLayout(layout),
    deferred: false,
    renderable: true,
    recommendationContext: RecommendationContext.MULTI_BROKER,
    products: createConnection(
      "DiscoveryProductConnection",
      Array.from({ length: 6 }, () => createPartialProduct()),
    ),
    allowContentFeedback,
  }) satisfies Sample<Omit<ShoppingFeedProductsSection, "gid">, "gid">;
