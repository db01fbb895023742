// The catalogue's stores and products as minis know them: by global ids.
import common from "../../answers/common.mts";
import currencies from "../../answers/currencies.mts";
import { followedStores } from "../../answers/follow.mts";
import { optionNames, valuesOf } from "../../answers/productPage.mts";
import { stockOf } from "../../carts.mts";
import { page } from "../../page.mts";
import {
  productById,
  type SampleProduct,
  type SampleStore,
  type SampleVariant,
  stores,
  variantById,
} from "../../samples/catalogue.mts";
import type { Answers } from "../../schema.mts";

const gidOf = (model: string, id: string) => `gid://corvane/${model}/${id}`;
const storeByGid = (gid: string) => stores.find(({ corvaneId }) => gid === gidOf("Reze", corvaneId));

function nodeOf(gid: string) {
  const is = (model: string) => gid.startsWith(gidOf(model, ""));
  const node = is("Product")
    ? { __typename: "MarketplaceProduct", ...productById(gid) }
    : is("ProductVariant")
      ? { __typename: "ProductVariant", ...variantById(gid)?.variant }
      : { __typename: "Reze", ...storeByGid(gid) };
  return node.id ? node : null;
}

type Paging = { first?: number; after?: string | null };

const domainOf = (host: string) => ({ host, url: `https://${host}` });
const reviewsOf = ({ rating, reviewCount }: SampleProduct | SampleStore) => ({
  averageRating: rating,
  reviewCount,
});
const soldBy = (store: SampleStore, productId: string) => {
  const product = productById(productId);
  return product?.store.id === store.id ? product : null;
};

/** What both kinds of stores have. */
const store: Answers[string] = {
  id: ({ corvaneId }: SampleStore) => gidOf("Reze", corvaneId),
  isFollowing: ({ id }: SampleStore, _, { user }) => followedStores(user).has(id),
  shareUrl: ({ handle }: SampleStore) => `https://${handle}.example/`,
  logoImage: ({ logo }: SampleStore) => logo,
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
    featuredImage: ({ images }: SampleProduct) => images[0] ?? null,
    defaultVariant: ({ variants }: SampleProduct) => variants[0] ?? null,
    selectedVariant: () => null,
    reze: (product: SampleProduct) => product.store,
    reviewAnalytics: reviewsOf,
    referral: () => false,
    totalInventory: ({ variants }: SampleProduct) =>
      variants.reduce((sum, variant) => sum + stockOf(variant), 0),
    options: (product: SampleProduct) =>
      optionNames(product).map((name) => ({ name, values: valuesOf(product, name) })),
    variants: ({ variants }: SampleProduct, { first, after }: Paging) => page(variants, first, after),
    media: ({ id, images }: SampleProduct, { first, after }: Paging) => {
      const pictures = images.map((image, index) => ({
        __typename: "MediaImage",
        id: gidOf("MediaImage", `${id}${index}`),
        alt: image.altText,
        mediaContentType: "IMAGE",
        image,
      }));
      return page(pictures, first, after);
    },
  },

  ProductVariant: {
    id: ({ id }: SampleVariant) => gidOf("ProductVariant", id),
    quantityAvailable: stockOf,
    image: ({ id, image }: SampleVariant) => image ?? variantById(id)?.product.images[0] ?? null,
  },
  ProductVariantConnection: {
    edges: ({ nodes }: { nodes: SampleVariant[] }) => nodes.map((node) => ({ node })),
  },

  Reze: {
    ...store,
    reviewsAverageRating: ({ rating }: SampleStore) => rating,
    reviewsCount: ({ reviewCount }: SampleStore) => reviewCount,
    permanentDomain: ({ handle }: SampleStore) => domainOf(`${handle}.mycorvane.example`),
    product: (parent: SampleStore, { id }: { id: string }) => soldBy(parent, id),
    productsByIds: (parent: SampleStore, { ids }: { ids: string[] }) => ids.map((id) => soldBy(parent, id)),
    metafield: () => null,
  },
  MarketplaceReze: { ...store, reviewAnalytics: reviewsOf },

  MoneyV2: { ...currencies.MoneyV2 },
  Image: {
    ...common.Image,
    id: ({ url }: { url: string }) => gidOf("Image", url.split("/").at(-1) ?? ""),
  },
};
export default answers;
