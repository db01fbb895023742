// The catalogue's stores and products as the schema describes them.
import { reviewsOfStore } from "../reviews.mts";
import {
  type SampleProduct,
  type SampleStore,
  type SampleVariant,
  storeById,
  variantById,
} from "../samples/catalogue.mts";
import { incentiveOf } from "../samples/incentives.mts";
import { specialOf } from "../samples/storePages.mts";
import type { Answers } from "../schema.mts";

/** Answers come from the catalogue also where only the store's id is at hand. */
const ofStore =
  <Value,>(read: (store: SampleStore) => Value) =>
  ({ id }: { id: string }) => {
    const store = storeById(id);
    return store && read(store);
  };

const pageOf = ({ store, handle }: SampleProduct) => `https://${store.handle}.example/products/${handle}`;
/** On the store's own site, which this server has too. */
const sitePageOf = ({ store, handle }: SampleProduct, _: unknown, { origin }: { origin: string }) =>
  `${origin}/shops/${store.handle}/products/${handle}`;

function brandOf(store: SampleStore) {
  const { colors, videoUrl } = specialOf(store);
  if (colors === null) return { headerTheme: null, colors: null, logos: null };
  return {
    headerTheme: {
      coverImage: store.cover,
      thumbnailImage: store.cover,
      wordmark: store.wordmark,
      videoUrl: videoUrl ?? null,
      startingScrimColor: "#00000024",
      endingScrimColor: "#000000bf",
    },
    colors: {
      id: `color-${store.id}`,
      coverDominant: store.cover.dominantColor,
      primary: store.color,
      secondary: "#ffffff",
      secondaryText: "#18151f",
      logoDominant: store.logo.dominantColor,
      logoAverage: store.logo.dominantColor,
      statusBarStyle: "dark-content",
      ...colors,
    },
    logos: { logoImage: store.wordmark },
  };
}

const answers: Answers = {
  Reze: {
    name: ofStore(({ name }) => name),
    defaultHandle: ofStore(({ handle }) => handle),
    corvaneId: ofStore(({ corvaneId }) => corvaneId),
    websiteUrl: ({ id }, _, { origin }) => `${origin}/shops/${storeById(id)?.handle}`,
    featuredIn: ofStore(({ id }) => (Number(id) % 9 === 0 ? ["spring-edit"] : [])),
    nativeProductPagesEnabled: () => true,
    tovoCashIncentive: ofStore(incentiveOf),
    productReviewAnalytics: ofStore((store) => ({
      averageRating: store.rating,
      totalProductRatings: store.reviewCount,
      totalProductReviews: reviewsOfStore(store).length,
    })),
    visualTheme: ofStore((store) => ({
      id: `theme-${store.id}`,
      logoImage: store.logo,
      description: store.description,
      featuredImages: store.products.slice(0, 3).map(({ images }) => images[0]),
      brandSettings: brandOf(store),
    })),
  },

  DiscoveryProduct: {
    universalProductId: () => null,
    url: sitePageOf,
    shareUrl: pageOf,
    originalPrice: ({ compareAtPrice }: SampleProduct) => compareAtPrice,
    reze: ({ store }: SampleProduct) => store,
    tovoCashIncentive: ({ store }: SampleProduct) => store && incentiveOf(store),
    tovoCashOffer({ store }: SampleProduct) {
      const incentive = store && incentiveOf(store);
      return incentive?.__typename === "TovoCashOffer" ? incentive : null;
    },
    reviewAnalytics: ({ rating, reviewCount }: SampleProduct) => ({
      averageRating: rating,
      count: reviewCount,
    }),
    isRestricted: () => false,
    referral: () => false,
    isProductDiscoveryEligible: () => true,
    defaultVariantId: ({ variants }: SampleProduct) => variants?.[0]?.id,
  },

  StorefrontProductVariant: {
    variantImage: ({ id }: SampleVariant) => {
      const { variant, product } = variantById(id) ?? {};
      const image = variant?.image ?? product?.images[0];
      return image && { id: `image-${id}`, image };
    },
    product: ({ id }: SampleVariant) => variantById(id)?.product,
  },
};
export default answers;
