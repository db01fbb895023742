// A store as its own page shows it.
import { waysInto } from "../minis/places.mts";
import { page } from "../page.mts";
import { answerReview, reviewsOfStore } from "../reviews.mts";
import {
  type SampleProduct,
  type SampleStore,
  storeByHandle,
  storeById,
  stores,
} from "../samples/catalogue.mts";
import { link } from "../samples/feed/parts.mts";
import {
  announcementsOf,
  categoriesOf,
  collectionById,
  collectionsOf,
  contactsOf,
  type Group,
  offersOf,
  specialOf,
} from "../samples/storePages.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";
import { viewedIn } from "../viewedProducts.mts";
import { followedStores } from "./follow.mts";

/** Answers come from the catalogue also where only the store's id is at hand. */
const ofStore =
  <Value,>(read: (store: SampleStore, user: User) => Value) =>
  ({ id }: { id: string }, _: unknown, { user }: { user: User }) => {
    const store = storeById(id);
    return store && read(store, user);
  };

const siteOf = ({ handle }: SampleStore, origin: string) => `${origin}/shops/${handle}`;

/** Large groups have no picture of their own: their products stand for them. */
const shown = ({ id, title, products }: Group) => ({
  id,
  title,
  heroImage: products.length > 4 ? null : products[0]?.images[0],
  productImages: products.slice(0, 4).flatMap(({ images }) => images[0] ?? []),
});

/** These stores show a single review, on their own colour. */
const pinsReview = ({ id }: SampleStore) => Number(id) % 4 === 3;

const workshop = {
  address1: "12 Harbor Lane",
  city: "Astoria",
  zoneCode: "OR",
  postalCode: "97103",
  country: "US",
};

function sectionsOf(store: SampleStore, user: User) {
  if (specialOf(store).isIneligible) return [];
  const [newest, ...others] = collectionsOf(store);
  const bestSellers = others.find(({ title }) => title === "Best sellers");
  const section = (kind: string, name: string, layout: string, rest: object = {}) => ({
    __typename: kind,
    id: `${store.id}-${name}`,
    gid: { domain: "tovo", modelId: `${store.id}-${name}` },
    layout: { __typename: layout },
    renderable: true,
    ...rest,
  });
  const waysIn = waysInto({ user, store }, "STORE_PAGE");
  const products = (name: string, layout: string, title: string, found: SampleProduct[] = []) =>
    found.length > 0 ? [section("ProductsSection", name, layout, { title, found })] : [];
  return [
    section("HeaderSection", "header", "GridLayout"),
    section("AnnouncementsSection", "announcements", "ShelfLayout"),
    ...products("best", "ShelfLayout", "Best sellers", bestSellers?.products),
    section("CollectionsSection", "collections", Number(store.id) % 2 ? "ShelfLayout" : "ChipShelfLayout", {
      title: "Collections",
      collections: collectionsOf(store).map(shown),
    }),
    section("CategoriesSection", "categories", "ShelfLayout", { categories: categoriesOf(store).map(shown) }),
    ...products("new", "GridLayout", "New in", newest?.products),
    ...products("viewed", "ShelfLayout", "Recently viewed", viewedIn(user, store)),
    section("ReviewsSection", "reviews", pinsReview(store) ? "GridLayout" : "ShelfLayout", {
      title: "What customers say",
      bgColor: pinsReview(store) ? store.color : null,
      productReviews: reviewsOfStore(store)
        .filter(({ rating }) => rating > 3)
        .slice(0, 8)
        .map((review) => answerReview(user, review)),
      action: link("Shop what they love", `reze/${store.id}/products`),
    }),
    ...(waysIn.length > 0
      ? [section("MinisEntryPointsV2Section", "ways_in", "ShelfLayout", { minisEntryPointsV2: page(waysIn) })]
      : []),
    section("MinisExtensionsSection", "minis", "ShelfLayout"),
  ];
}

const answers: Answers = {
  Query: {
    reze: (_, { id, handle = "" }: { id?: string; handle?: string }) =>
      (id ? storeById(id) : storeByHandle(handle)) ?? null,
    shopsFollowed: (_, { first, after, filter }, { user }) => {
      const followed = stores.filter(
        (store) =>
          followedStores(user).has(store.id) && !(filter?.rezeNetwork && specialOf(store).isReferral),
      );
      // The cursor is a store, so that one that was unfollowed meanwhile moves no other to another page.
      const { nodes, pageInfo } = page(
        followed.filter(({ id }) => !after || Number(id) > Number(after)),
        first,
      );
      return { nodes, pageInfo: { ...pageInfo, endCursor: pageInfo.hasNextPage ? nodes.at(-1)?.id : null } };
    },
  },

  Reze: {
    shareUrl: ofStore(({ handle }) => `https://${handle}.example`),
    mycorvaneDomain: ofStore(({ handle }) => `${handle}.mycorvane.example`),
    referral: ofStore((store) => Boolean(specialOf(store).isReferral)),
    rezeNetwork: ofStore((store) => !specialOf(store).isReferral),
    inAppVisibilityStatus: ofStore((store) =>
      specialOf(store).isReferral ? "ELIGIBLE_AND_NOT_VISIBLE" : "VISIBLE_AND_DISCOVERABLE",
    ),
    nativeSubscriptionsEnabled: () => true,
    ineligible: ofStore((store) => Boolean(specialOf(store).isIneligible)),
    shippingWarning: ofStore((store) => {
      const { shippingWarning } = specialOf(store);
      return shippingWarning ? { title: shippingWarning } : null;
    }),
    announcements: ofStore(announcementsOf),
    offers: ofStore(offersOf),
    contacts: ({ id }, _, { origin }) => {
      const store = storeById(id);
      return store && contactsOf(store, siteOf(store, origin));
    },
    businessAddress: ofStore((store) => (specialOf(store).hasEverything ? workshop : null)),
    policies: ({ id }, _, { origin }) => {
      const store = storeById(id);
      if (!store) return null;
      const policy = (name: string) => ({ embedUrl: `${siteOf(store, origin)}/policies/${name}?embedded` });
      return {
        returnPolicy: policy("refund-policy"),
        shippingPolicy: policy("shipping-policy"),
        privacyPolicy: policy("privacy-policy"),
        termsOfService: null,
      };
    },
    navigationItems: ofStore((store) =>
      specialOf(store).isIneligible
        ? []
        : [
            // The last one has no picture.
            ...collectionsOf(store).map((group, index) => ({
              ...shown(group),
              heroImage: index < 3 ? group.products[0]?.images[0] : null,
            })),
            { id: "reze_all", title: "All products", heroImage: store.cover },
          ],
    ),
    collection: (_, { id }: { id: string }) => {
      const collection = collectionById(id);
      return collection ? shown(collection) : null;
    },
    sections: ofStore(sectionsOf),
    recentlyViewedProducts: ofStore((store, user) => page(viewedIn(user, store))),
  },

  HeaderTheme: {
    videoUrl: ({ videoUrl }, _, { origin }) => (videoUrl?.startsWith("/") ? origin + videoUrl : videoUrl),
  },
  ProductsSection: {
    products: ({ found }: { found?: SampleProduct[] }, { first }: { first?: number }) =>
      found && page(found, first),
  },
};
export default answers;
