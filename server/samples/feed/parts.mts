// What the sample feeds are put together from.
import type { Conversation } from "../../conversations.mts";
import { reviewsOfStore } from "../../reviews.mts";
import { type SampleProduct, type SampleStore, type SampleVariant, usd } from "../catalogue.mts";
import type { Picture } from "../pictures.mts";
import { shoppableVideosOf } from "../shoppableVideos.mts";

type Fields = { [field: string]: unknown };
export type Typed = Fields & { __typename: string };

/** Fields that are left out are absent; otherwise the server would answer them with samples. */
export const exactly = <T extends Fields>(fields: T): T =>
  new Proxy(fields, {
    get: (target, name) => Reflect.get(target, name) ?? null,
  });

const typed = (__typename: string, fields: Fields): Typed => exactly({ __typename, ...fields });

export const link = (label: string, path: string, look: { variant?: string; icon?: string } = {}) =>
  typed("ResourceAction", { label, url: `tovoapp://${path}`, ...look });

export const films = (...stores: SampleStore[]) =>
  typed("RezeVideoCollection", { videos: shoppableVideosOf(stores) });

export const miniFilms = (text: string, { mini, items }: { mini: unknown; items: unknown }) =>
  typed("MiniVideoCollectionV2EntryPoint", { label: { text }, mini, items });

// Headers

export const header = (title: string, fields: Fields = {}) =>
  typed("SectionGeneralHeader", { title, ...fields });

/** With the store's logo, and buttons to follow it and to say what is wrong with it. */
export const storeHeader = (store: SampleStore, fields: Fields = {}) =>
  header(store.name, {
    logos: [logo(store)],
    subtitle: reviews(store),
    primaryAction: link(store.name, `store/${store.id}`),
    actions: [followButton(store), overflowButton(`More about ${store.name}`)],
    ...fields,
  });

export const logo = (
  { name, logo: image }: SampleStore,
  logoDisplayHints: Fields | null = { size: "M", borderRadius: "ROUNDED_SQUARE" },
) => exactly({ image: { fallbackText: name, image }, logoDisplayHints });

export const followButton = (store: SampleStore) =>
  typed("RezeFollowAction", { renderable: true, reze: store });
export const overflowButton = (text: string) => typed("OverflowAction", { label: text });

export const label = (text: string) => typed("Label", { text });

export const reviews = (store: SampleStore) =>
  typed("RezeProductReviewAnalytics", {
    averageRating: store.rating,
    totalProductRatings: store.reviewCount,
    totalProductReviews: reviewsOfStore(store).length,
  });

export const badge = (text: string, action: Typed) => typed("NotificationBadge", { label: text, action });

export const countdownTo = (endDate: Date) => typed("CountdownSubtitle", { endDate: endDate.toISOString() });

export const muteButton = () => typed("MuteAction", { label: "Sound" });

// Footers and underlays

export const linkFooter = (action: Typed) => typed("FeedSingleActionFooter", { action });

export const pagingFooter = (
  nextLabel: string,
  prevLabel: string,
  displayHints: Fields = { buttonVariant: "SECONDARY" },
) => typed("PaginationSectionFooter", { nextLabel, prevLabel, displayHints: exactly(displayHints) });

export const incentiveFooter = (incentive: Typed, action: Typed) =>
  typed("TovoCashIncentiveFooter", { incentive, action });

export const buttonsFooter = (...actions: Typed[]) => typed("SectionGeneralFooter", { actions });

export const addToCart = (text: string) => typed("AddToCartAction", { label: text });
export const addToCartWithUpsell = (text: string) => typed("AddToCartWithUpsellAction", { label: text });

export const cartFooter = (subtitle: string, action: Typed) =>
  typed("SectionCartFooter", { subtitle, action });

export const incentiveUnderlay = (incentive: Typed, action: Typed) =>
  typed("TovoCashIncentiveUnderlay", { incentive, action });

export const countdownUnderlay = (text: string, countdownAction: Typed) =>
  typed("CountdownUnderlay", { label: text, countdownAction });

export const textUnderlay = (text: string, entity: Fields = {}) => typed("TextUnderlay", { text, ...entity });

export const carouselUnderlay = (...textList: string[]) => typed("CarouselUnderlay", { textList });

// What a section is about

const subject = (__typename: string, subjectKind: string, subjectId: string, fields: Fields) =>
  typed(__typename, { subjectKind, subjectId, ...fields });

export const aboutStore = (store: SampleStore) => subject("RezeSubject", "REZE", store.id, { reze: store });

/** The user's own cart of that store. */
export const aboutCart = (store: SampleStore, id = `cart-${store.id}`) =>
  subject("CartSubject", "CART", id, { cart: { id, reze: store } });

export const aboutVariant = (variant: SampleVariant) =>
  subject("ProductVariantSubject", "PRODUCT_VARIANT", variant.id, { productVariant: variant });

export const aboutList = (id: string, name: string, owner: string) =>
  subject("ProductListSubject", "PRODUCT_LIST", id, {
    productList: exactly({ id, publicId: id, name, owner: exactly({ displayName: owner }) }),
  });

// Cards

type Corner = "TOP_LEFT" | "TOP_RIGHT" | "BOTTOM_LEFT" | "BOTTOM_RIGHT";
export const overlay = (...items: [kind: string, position: Corner][]) =>
  items.map(([kind, position]) => ({ kind, position }));

const PRODUCT_OVERLAY = overlay(
  ["OFFER", "TOP_LEFT"],
  ["DISCOUNT", "TOP_LEFT"],
  ["FAVOURITE", "BOTTOM_RIGHT"],
);

interface ProductLook {
  options?: string[];
  lastPurchased?: string;
  overlayItems?: Fields[];
}

export const productCard = (
  product: SampleProduct,
  { options = ["TITLE", "PRICE"], lastPurchased, overlayItems = PRODUCT_OVERLAY }: ProductLook = {},
) =>
  typed("ProductCard", {
    product,
    overlayItems,
    displayHints: exactly({ options, ...(lastPurchased && { lastPurchased }) }),
  });

export const variantCard = (
  variant: SampleVariant,
  { options = ["TITLE", "PRICE"], overlayItems = PRODUCT_OVERLAY }: ProductLook = {},
) =>
  typed("ProductVariantCard", { productVariant: variant, overlayItems, displayHints: exactly({ options }) });

export const detailsCard = (product: SampleProduct) =>
  typed("ProductDetailsCard", {
    product,
    overlayItems: overlay(["OFFER", "TOP_LEFT"], ["FAVOURITE", "BOTTOM_RIGHT"]),
    displayHints: exactly({ options: ["REZE_NAME", "PRICE", "REVIEWS"] }),
  });

export const lineItemCard = (product: SampleProduct) => typed("ProductLineItem", { product });

export const collageCard = (variant: SampleVariant) =>
  typed("ProductListItemCard", { productVariant: variant });

export const storeCard = (store: SampleStore, options = ["AVATAR", "REVIEWS", "TOVO_CASH_OFFERS"]) =>
  typed("MerchantCard", { reze: store, displayHints: { options }, overlayItems: [] });

export const storeByProductsCard = (store: SampleStore) =>
  typed("ProductFocusedMerchantCard", {
    reze: store,
    productCards: store.products.slice(0, 4).map((product) => productCard(product)),
    displayHints: { options: ["SHOW_MERCHANT_BOOKEND"] },
    overlayItems: overlay(["OFFER", "TOP_LEFT"], ["TOVO_CASH_BACK", "TOP_LEFT"]),
  });

export const newsCard = (store: SampleStore, body: string, timeLabel: string, image: Picture = store.cover) =>
  typed("MerchantAnnouncementCard", {
    merchantAnnouncement: exactly({ id: `news-${store.id}`, body, image, reze: store }),
    timeLabel,
    action: link("See what's new", `store/${store.id}`),
  });

const styled = (text: string, style: string, fontColor: string) => ({ text, style, fontColor });

export const announcementCard = (
  id: string,
  title: string,
  body: string,
  { color = "text-fixed-light", ...fields }: Fields & { color?: string },
) =>
  typed("AnnouncementCard", {
    id,
    title: styled(title, "headerBold", color),
    body: styled(body, "bodyLarge", color),
    buttons: [],
    dismissible: true,
    viewed: false,
    ...fields,
  });

export const tileCard = (text: string, path: string, backgroundImage: Picture) =>
  typed("ActionCard", {
    action: link(text, path),
    backgroundImage,
    displayHints: { options: [], fontVariant: "BODY_SMALL" },
  });

export const viewAllCard = (action: Typed) => typed("ViewAllCard", { action });

export const eventCard = (shoppingEvent: Fields) => typed("ShoppingEventCard", { shoppingEvent });

export const balanceCard = (amount: number) => typed("TovoCashBalanceContentNode", { balance: usd(amount) });

export const textCard = (text: string, backgroundStyle?: string) =>
  typed("RichText", { segments: [{ text }], blockHints: backgroundStyle ? { backgroundStyle } : null });

export const miniCard = (mini: Fields) =>
  typed("MiniCard", {
    mini,
    displayHints: { options: ["DETAILS"] },
    overlayItems: [],
  });

export const conversationCard = (conversation: Conversation) => typed("ThreadCard", { conversation });

export const deliveryCard = (trackedItem: Typed) => typed("OrderDeliveryCard", { trackedItem });

/** Of a kind that came after the app was built; `place` is its union, such as "Card". */
export const future = (place: string) => typed(`Future${place}`, { id: "future" });

export const trackerCard = (id: string) => typed("OrderTrackerCard", { id });

export const emptyCard = (title: string, subtitle: string, source: Picture, ...actions: Typed[]) =>
  typed("EmptyView", {
    title: styled(title, "headerBold", "text"),
    subtitle: styled(subtitle, "bodyLarge", "text-secondary"),
    media: { type: "IMAGE", source },
    actions,
  });

// Sections

export type SampleSection = Typed & { id: string; cards: Typed[]; pageSize?: number };

interface SectionFields {
  header?: Typed;
  footer?: Typed;
  action?: Typed;
  subject?: Typed;
  underlay?: Typed;
  swipeableActions?: { leftActions?: string[]; rightActions?: string[] };
  /** Of the cards. */
  size?: "XXS" | "XS" | "S" | "M" | "L" | "XL";
  options?: string[];
  /** More of its looks, by the schema's names. */
  hints?: Fields;
  itemsPerRow?: number;
  itemsInView?: number;
  /** Cards on each page. */
  pageSize?: number;
  group?: string;
}

const section =
  (__typename: string) =>
  (id: string, cards: Typed[], { size = "M", options = [], hints, group, ...fields }: SectionFields = {}) =>
    typed(__typename, {
      ...fields,
      id: `gid://tovoapp/HomeFeed/${id}`,
      cards,
      metadata: exactly({
        sectionId: group ?? id,
        sectionGid: exactly({ modelName: id, domain: "tovoapp" }),
        itemSize: size,
        itemTypes: [...new Set(cards.map((card) => card.__typename))],
        recommendationContext: "MULTI_BROKER",
        algorithm: exactly({ name: "samples", score: 1, version: "1" }),
      }),
      displayHints: exactly({ options, grouped: group !== undefined, ...hints }),
    }) as SampleSection;

export const grid = section("ListSection");
export const shelf = section("ShelfSection");
export const single = section("SingleSection");
export const videoSection = section("RezeVideoSection");
export const futureSection = section("FutureSection");

export const background = (source: Picture | { url: string; previewImage?: Picture }) => ({
  backgroundMedia: { source: { __typename: "altText" in source ? "Image" : "Video", ...source } },
});
