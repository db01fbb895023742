import { cartsOf } from "../carts.mts";
import { balanceOf, cashBackRateOf } from "../cash.mts";
import { conversationsOf } from "../conversations.mts";
import { goOnImporting, hasMailbox } from "../mailboxes.mts";
import { page } from "../page.mts";
import {
  products,
  type SampleProduct,
  type SampleStore,
  storeById,
  stores,
  variantById,
} from "../samples/catalogue.mts";
import { deliveriesSection, trackedSections } from "../samples/feed/deliveries.mts";
import { homeSections, type Shopper } from "../samples/feed/home.mts";
import {
  accountSections,
  adSections,
  categorySections,
  dealSections,
  type FeedArguments,
  followingSections,
  miniSections,
  offerFilters,
  offerSections,
  productSections,
  storeSections,
  trackingSections,
  typeaheadSections,
} from "../samples/feed/others.mts";
import type { SampleSection, Typed } from "../samples/feed/parts.mts";
import { showcaseSections } from "../samples/feed/showcase.mts";
import type { Category } from "../samples/kinds.mts";
import { numberFrom } from "../samples/seeded.mts";
import { shoppingEvent } from "../samples/shoppingEvent.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";
import { userState } from "../state.mts";
import { switches } from "../switches.mts";
import { forgetViews } from "../viewedProducts.mts";
import { isHidden } from "./feedback.mts";
import { followedStores } from "./follow.mts";

/** The ids of what the user has sent away. */
const removed = userState("removedFromFeed", (_: User) => ({
  cards: new Set<unknown>(),
  viewedProducts: new Set<string>(),
}));

function cartOf(user: User): Shopper["cart"] {
  const cart = cartsOf(user).find(({ lines }) => lines.length > 0);
  const store = cart && storeById(cart.storeId);
  const variants = cart?.lines.flatMap(({ variantId }) => variantById(variantId)?.variant ?? []) ?? [];
  return store && { id: cart.id, store, variants };
}

function shopperOf(user: User): Shopper {
  const shown = {
    products: products.filter(
      ({ id, store }) =>
        !isHidden(user, { id, type: "PRODUCT" }) && !isHidden(user, { id: store.id, type: "REZE" }),
    ),
    stores: stores.filter(({ id }) => !isHidden(user, { id, type: "REZE" })),
  };
  const pickFrom =
    <Entry extends SampleProduct | SampleStore>(all: Entry[]) =>
    (seed: string, count: number, from?: Category[]) =>
      all
        .filter(({ category }) => !from || from.includes(category))
        .map((entry) => ({ entry, order: numberFrom(`${seed} ${entry.id}`) }))
        .sort((a, b) => a.order - b.order)
        .slice(0, count)
        .map(({ entry }) => entry);
  const pickProducts = pickFrom(shown.products);
  return {
    isGuest: !user.email,
    hasMailbox: hasMailbox(user),
    cash: cashBackRateOf(user) ? balanceOf(user) / 100 : undefined,
    products: pickProducts,
    stores: pickFrom(shown.stores),
    followedStores: shown.stores.filter(({ id }) => followedStores(user).has(id)),
    cart: cartOf(user),
    conversation: conversationsOf(user)[0],
    viewedProducts: pickProducts("viewed", 9).filter(({ id }) => !removed(user).viewedProducts.has(id)),
  };
}

/** In this experiment the app snaps from one section of the home feed to the next, which needs cards of a page each. */
const isHomeInPages = () =>
  JSON.stringify(switches().fields?.["EnabledFlags.experiments"] ?? "").includes("e_8294aa32=v_151ee815");

const isCard = ({ displayHints }: SampleSection) =>
  (displayHints as { options: string[] }).options.includes("ELEVATED");

const feeds: Record<string, (shopper: Shopper, args: FeedArguments) => SampleSection[]> = {
  account: accountSections,
  home: (shopper) => homeSections(shopper).filter((section) => !isHomeInPages() || isCard(section)),
  pdp: productSections,
  minis: miniSections,
  offers: offerSections,
  ads_landing: adSections,
  category: categorySections,
  deals: dealSections,
  following: followingSections,
  store: storeSections,
  tracking_tab: trackingSections,
  typeahead: typeaheadSections,
  upi_cluster: productSections,
  showcase: showcaseSections,
};

const eventHeader = () => ({ __typename: "ShoppingEventFeedHeader", shoppingEvent: shoppingEvent() });

const headers: Record<string, () => object> = {
  category: () =>
    shoppingEvent().discovery.topBannerOnExploreAndCategoryPagesEnabled
      ? eventHeader()
      : { __typename: "CategoryFeedHeader", title: "Categories" },
  deals: eventHeader,
};

const quickLinks = [
  { id: "account_settings", label: "Account", url: "tovoapp://account" },
  { id: "notifications", label: "Notifications", url: "tovoapp://notifications" },
  { id: "offers", label: "Offers", url: "tovoapp://offers" },
  { id: "categories", label: "Categories", url: "tovoapp://categories" },
  { id: "following", label: "Following", url: "tovoapp://my-shops" },
  { id: "saved", label: "Saved", url: "tovoapp://favorites" },
];

function sectionsOf(user: User, name: string, args: FeedArguments = {}): SampleSection[] {
  const tracked = name === "tracking_tab" ? trackedSections(user) : [];
  const sections = [...tracked, ...(feeds[name]?.(shopperOf(user), args) ?? [])];
  return sections.map((section) => withoutDismissed(user, section)).filter(({ cards }) => cards.length > 0);
}

function withoutDismissed(user: User, section: SampleSection) {
  const cards = section.cards.filter(({ id, product }) => {
    const isUnwanted = product && isHidden(user, { id: (product as SampleProduct).id, type: "PRODUCT" });
    return !isUnwanted && !removed(user).cards.has(id);
  });
  return cards.length === section.cards.length ? section : withCards(section, cards);
}

/** Sections answer null for fields that they don't have, also after this. */
const withCards = (section: SampleSection, cards: SampleSection["cards"]): SampleSection =>
  Object.create(section, { cards: { value: cards, enumerable: true } });

function findSection(user: User, id: string, maxSubsections?: number) {
  const deliveries = deliveriesSection(user);
  if (id === deliveries.id) return deliveries.cards.length && maxSubsections !== 0 ? deliveries : undefined;
  for (const name of Object.keys(feeds)) {
    const found = sectionsOf(user, name).find((section) => section.id === id);
    if (found) return found;
  }
  return undefined;
}

const items = (section: SampleSection, { after }: { after?: string }) =>
  page(section.cards, section.pageSize ?? undefined, after);

/** Staff can look at another feed in the place of one. */
function previewedFeed(id: string, sent: Headers): string {
  const preview = JSON.parse(sent.get("x-preview") ?? "{}");
  const wanted = preview?.feeds?.[id];
  return Object.hasOwn(feeds, String(wanted)) ? wanted : id;
}

const answers: Answers = {
  Query: {
    feed: (_, { id, args: text }: { id: string; args?: string }, { user, headers: sent }) => {
      if (!feeds[id]) return null;
      if (id === "tracking_tab") goOnImporting(user);
      const args: FeedArguments = text ? JSON.parse(text) : {};
      return {
        id: `${id}/samples@1`,
        header: headers[id]?.() ?? null,
        quickLinks: id === "home" ? quickLinks : null,
        errors: [],
        all: sectionsOf(user, previewedFeed(id, sent), args),
      };
    },
    feedSection: (_, { sectionGid, maxSubsections }, { user }) => {
      const section = findSection(user, sectionGid, maxSubsections);
      return section ? [section] : [];
    },
    feedSectionDetail: (_, { sectionGid }, { user }) => findSection(user, sectionGid) ?? null,
    shoppingFeedSection: (_, { sectionId }, { user }) => {
      const section = findSection(user, sectionId);
      return (
        section && {
          id: sectionId,
          title: (section.header as Typed | null)?.title,
          recommendationSource: null,
          section,
        }
      );
    },
    tovoCashOfferFilters: () => offerFilters,
  },

  Feed: {
    sections: ({ all }: { all: SampleSection[] }, { first, after }) => page(all, first, after),
  },
  ShoppingFeedProductsSection: {
    products: ({ section }: { section?: SampleSection }, { first, after }) =>
      section &&
      page(
        section.cards.flatMap(({ product }) => product ?? []),
        first,
        after,
      ),
  },
  ListSection: { items },
  ShelfSection: { items },
  RezeVideoSection: { items },
  SingleSection: { item: ({ cards }: SampleSection) => cards[0] },
  Video: {
    url: ({ url }, _, { origin }) => (url.startsWith("/") ? origin + url : url),
  },

  Mutation: {
    announcementDismiss: (_, { sectionGid, cardId }, { user }) => {
      removed(user).cards.add(cardId);
      const section = findSection(user, sectionGid);
      return { sections: section ? [section] : [] };
    },
    shoppingFeedCacheClear: (_, __, { user }) => {
      removed(user).cards.clear();
      return { userErrors: [] };
    },
    recentlyViewedProductsClear: (_, __, { user }) => {
      forgetViews(user);
      for (const { id } of products) removed(user).viewedProducts.add(id);
      return { userErrors: [] };
    },
    productViewDelete: (_, { id }: { id: string }, { user }) => {
      removed(user).viewedProducts.add(id);
      return { deletedProductViewId: id };
    },
    shareLinkGenerate: (_, { product, merchant, productList }) => {
      const { id } = product ?? merchant ?? productList;
      const kind = product ? "p" : merchant ? "store" : "collections";
      return { url: `https://tovo.example/${kind}/${id}`, shareLinkAlias: id };
    },
  },
};
export default answers;
