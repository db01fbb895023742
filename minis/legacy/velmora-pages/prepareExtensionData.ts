import type { BundleProduct, BundleVariant } from "@app/minis-legacy-sdk/blocks";
import { type BundleConfig, createBundleConfig, type Tier } from "./bundleConfig";

type ReferencedProduct = Omit<BundleProduct, "variants" | "defaultVariant"> & {
  variants: { edges: readonly { node: BundleVariant }[] };
};

export interface ExtensionData {
  product?: {
    availableForSale?: boolean | null;
    velmoraBundleProducts?: { references?: { nodes: readonly ReferencedProduct[] } | null } | null;
    /** JSON as a text. */
    velmoraBundleConfig?: { value: string } | null;
  } | null;
  reze?: { id: string } | null;
}

interface Settings {
  dsts: Tier[];
  /** The products in their order, each with the numbers of the variants that it may have. */
  prts: { vrts: number[] }[];
}

interface PreparedBundle {
  rezeId: string;
  products: BundleProduct[];
  bundleConfig?: BundleConfig;
}

const nothing: PreparedBundle = { rezeId: "", products: [] };

const buildProductVariantId = (id: number) => `gid://corvane/ProductVariant/${id}`;

/** The bundle's products with the variants that it allows. None while the page's own product can't be bought. */
export function prepareExtensionData({ product, reze }: ExtensionData): PreparedBundle {
  const { availableForSale, velmoraBundleProducts, velmoraBundleConfig } = product ?? {};
  const nodes = velmoraBundleProducts?.references?.nodes;
  const bundleConfig = velmoraBundleConfig && readConfig(velmoraBundleConfig.value);
  if (!availableForSale || !nodes || !bundleConfig) return nothing;
  return {
    rezeId: reze?.id ?? "",
    bundleConfig,
    products: nodes.map((node, position) => {
      const all = node.variants.edges.map((edge) => edge.node);
      const allowed = all.filter(({ id }) => bundleConfig.isVariantAllowed(position, id));
      const variants = allowed.length > 0 ? allowed : all;
      const defaultVariant = variants.find(({ availableForSale: isOnSale }) => isOnSale) ?? variants[0];
      return { ...node, variants, defaultVariant };
    }),
  };
}

/** Nothing for settings that can't be read, or that take nothing off. */
function readConfig(value: string) {
  try {
    const { dsts, prts }: Settings = JSON.parse(value);
    if (dsts.length === 0) return undefined;
    return createBundleConfig(
      dsts,
      prts.map(({ vrts }) => vrts.map(buildProductVariantId)),
    );
  } catch {
    return undefined;
  }
}
