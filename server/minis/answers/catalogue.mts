// The catalogue's stores and products as minis know them: by global ids.
import common from "../../answers/common.mts";
import currencies from "../../answers/currencies.mts";
import { followedStores } from "../../answers/follow.mts";
import { optionNames, valuesOf } from "../../answers/productPage.mts";
import { stockOf } from "../../carts.mts";
import { type Paging, page } from "../../page.mts";
import { favoriteVariantIds } from "../../productLists.mts";
import {
  productById,
  type SampleProduct,
  type SampleStore,
  type SampleVariant,
  storeByCorvaneId,
  stores,
  variantById,
} from "../../samples/catalogue.mts";
import { mediaOf } from "../../samples/productPages.mts";
import type { Answers } from "../../schema.mts";
import { metafieldOf } from "../places.mts";
import { isBlank, optionsOf, pictureOf, SANDBOX, specialOf, withOptions } from "../specialProducts.mts";

const gidOf = (model: string, id: string) => `gid://corvane/${model}/${id}`;
/** Some samples of the minis' SDKs have the bare number. */
const storeByGid = (gid: string) => {
  const id = gid.replace(gidOf("Reze", ""), "");
  return id === SANDBOX.corvaneId ? stores.find(({ name }) => name === SANDBOX.name) : storeByCorvaneId(id);
};

function nodeOf(gid: string) {
  const is = (model: string) => gid.startsWith(gidOf(model, ""));
  const node = is("Product")
    ? { __typename: "MarketplaceProduct", ...productById(gid) }
    : is("ProductVariant")
      ? { __typename: "ProductVariant", ...variantById(gid)?.variant }
      : { __typename: "Reze", ...storeByGid(gid) };
  return node.id ? node : null;
}

const domainOf = (host: string) => ({ host, url: `https://${host}` });
const reviewsOf = ({ rating, reviewCount }: SampleProduct | SampleStore) => ({
  averageRating: rating,
  reviewCount,
});
const storeReviewsOf = (sample: SampleStore) =>
  isBlank(sample) ? { averageRating: null, reviewCount: 0 } : reviewsOf(sample);
const soldBy = (store: SampleStore, productId: string) => {
  const product = productById(productId);
  return product?.store.id === store.id ? product : null;
};

type Medium = ReturnType<typeof mediaOf>[number] & {
  embeddedUrl?: string;
  sources?: { format: string }[];
};

/** A picture or film of the product's page by the names that it has here. */
const mediumOf = ({ __typename, id, embeddedUrl, sources, ...medium }: Medium) => {
  const kind = __typename.replace("Storefront", "");
  return {
    ...medium,
    __typename: kind,
    id: gidOf(kind, id),
    embedUrl: embeddedUrl,
    sources: sources?.map((source) => ({ ...source, format: source.format.toLowerCase() })),
  };
};

/** What both kinds of stores have. */
const store: Answers[string] = {
  id: ({ corvaneId }: SampleStore) => gidOf("Reze", corvaneId),
  isFollowing: ({ id }: SampleStore, _, { user }) => followedStores(user).has(id),
  shareUrl: ({ handle }: SampleStore) => `https://${handle}.example/`,
  logoImage: (sample: SampleStore) => (isBlank(sample) ? null : sample.logo),
  primaryDomain: ({ handle }: SampleStore) => domainOf(`${handle}.example`),
};

const answers: Answers = {
  Query: {
    nodes: (_, { ids }: { ids: string[] }) => ids.map(nodeOf),
    reze: (_, { id }: { id: string }) => storeByGid(id) ?? null,
  },

  MarketplaceProduct: {
    id: ({ id }: SampleProduct) => gidOf("Product", id),
    vendor: (product: SampleProduct) => product.store.name,
    featuredImage: (product: SampleProduct) => pictureOf(product, product.images[0]),
    price: (product: SampleProduct) => (specialOf(product).isBare ? null : product.price),
    compareAtPrice: (product: SampleProduct) => (specialOf(product).isBare ? null : product.compareAtPrice),
    /** Where the user has saved one, it is that: hearts of minis and of the app agree, and take it back. */
    defaultVariant: ({ variants }: SampleProduct, _, { user }) => {
      const saved = favoriteVariantIds(user);
      return variants.find(({ id }) => saved.includes(id)) ?? variants[0] ?? null;
    },
    selectedVariant: () => null,
    reze: (product: SampleProduct) => product.store,
    reviewAnalytics: reviewsOf,
    referral: () => false,
    totalInventory: ({ variants }: SampleProduct) =>
      variants.reduce((sum, variant) => sum + stockOf(variant), 0),
    options: (sample: SampleProduct) => {
      const product = withOptions(sample);
      return optionNames(product).map((name) => ({ name, values: valuesOf(product, name) }));
    },
    variants: ({ variants }: SampleProduct, { first, after }: Paging) => page(variants, first, after),
    media: (product: SampleProduct, { first, after }: Paging) =>
      page(specialOf(product).isBare ? [] : mediaOf(product).map(mediumOf), first, after),
  },

  ProductVariant: {
    id: ({ id }: SampleVariant) => gidOf("ProductVariant", id),
    title: ({ title }: SampleVariant) => title || "Default Title",
    isFavorited: ({ id }: SampleVariant, _, { user }) => favoriteVariantIds(user).includes(id),
    quantityAvailable: stockOf,
    selectedOptions: optionsOf,
    image: ({ id, image }: SampleVariant) => {
      const product = variantById(id)?.product;
      return product ? pictureOf(product, image ?? product.images[0]) : null;
    },
    price: ({ id, price }: SampleVariant) => {
      const product = variantById(id)?.product;
      return product && specialOf(product).isBare ? null : price;
    },
  },
  ProductVariantConnection: {
    edges: ({ nodes }: { nodes: SampleVariant[] }) => nodes.map((node) => ({ node })),
  },

  Reze: {
    ...store,
    description: (sample: SampleStore) => (isBlank(sample) ? null : sample.description),
    reviewsAverageRating: (sample: SampleStore) => storeReviewsOf(sample).averageRating,
    reviewsCount: (sample: SampleStore) => storeReviewsOf(sample).reviewCount,
    permanentDomain: ({ handle }: SampleStore) => domainOf(`${handle}.mycorvane.example`),
    product: (parent: SampleStore, { id }: { id: string }) => soldBy(parent, id),
    productsByIds: (parent: SampleStore, { ids }: { ids: string[] }) => ids.map((id) => soldBy(parent, id)),
    metafield(parent: SampleStore, { namespace, key }: { namespace: string; key: string }) {
      const value = metafieldOf(parent, namespace, key);
      return value === undefined ? null : { value };
    },
  },
  MarketplaceReze: { ...store, reviewAnalytics: storeReviewsOf },

  MoneyV2: { ...currencies.MoneyV2 },
  Model3dSource: { url: ({ url }, _, { origin }) => origin + url },
  VideoSource: { url: ({ url }, _, { origin }) => origin + url, mimeType: () => "video/mp4" },
  Image: {
    ...common.Image,
    sensitive: ({ sensitive = false }) => sensitive,
    id: ({ url }: { url: string }) => gidOf("Image", url.split("/").at(-1) ?? ""),
  },
};
export default answers;
