/*
 * Makes one card of each kind as the server sends it to the feed, along with the store and
 * delivery records of tracked orders. Small helpers build the pictures, links and texts, and most
 * factories add a common place and size before they apply the caller's overrides. Overrides go one
 * level deep: a nested record that is passed in replaces the default one whole. Ids that are
 * written out are the same on every call, so several cards of a kind in one list need ids from the
 * caller.
 */
import {
  ActionVariant,
  ContentNodeIcon,
  type Delivery,
  DeliveryStatus,
  MediaTypeEnum,
  MiniCardDisplayOption,
  type Reze,
} from "@app/schema";
import { CDN_ORIGIN } from "@/core/endpoints";
import { createGIDString } from "@/features/feed/ids";
import type { ServerContentNode } from "@/features/feed/serverTypes";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { mockProductWithTovoCashIncentive, mockReze, mockTovoCashIncentiveOffer } from "./discoveryProducts";
import { faker } from "./generator";
import { createOfferOverlay, firstPlace, mediumSize } from "./productCards";
import type { Sample } from "./Sample";

/**
 * The name may bring its own query, as in "petalwork-logo?format=png".
 */
const picture = (name: string) => createReducedImageFromUrl(`${CDN_ORIGIN}/cdn/${name}`);
/** Names the type of what stands within a card: the feed doesn't read it, but the server sends it. */
const typed = <Name extends string, Fields>(__typename: Name, fields: Fields) => ({ __typename, ...fields });
const link = (label: string, url: string) => typed("ResourceAction", { label, url });
/**
 * Without a look, `fontColor` and `style` are absent from the record rather than set to undefined.
 */
const text = (words: string, look: { fontColor?: string; style?: string } = {}) =>
  typed("FeedCardStyledText", { text: words, ...look });

/**
 * The size is spread second and wins over any field that the place has too.
 */
const place = { ...firstPlace, ...mediumSize };

/**
 * The server's type for one kind of card, joined with the place and size fields that the factories
 * add.
 */
type Card<Kind extends ServerContentNode["__typename"]> = ServerContentNode<Kind> & typeof place;
/**
 * `Partial` makes only the card's own fields optional, so a nested record in an override has to be
 * complete to compile.
 */
type Overrides<Kind extends ServerContentNode["__typename"]> = Partial<Card<Kind>>;

/**
 * The button's text and its action's label are set apart, as in "Learn More" and "Learn more". The
 * address is the same for all buttons.
 */
const announcementButton = (label: string, actionLabel: string, icon: ContentNodeIcon) => ({
  __typename: "AnnouncementCardButton" as const,
  text: label,
  icon,
  action: link(actionLabel, "https://tovo.example/news"),
});

/**
 * The overrides come after the place, so a caller can also move or resize the card.
 */
export const createAnnouncementCard = (
  overrides: Overrides<"AnnouncementCard"> = {},
): Card<"AnnouncementCard"> => ({
  __typename: "AnnouncementCard",
  id: "unique-card-id",
  title: text("Welcome to our new feature!", { fontColor: "bg-fill-brand-secondary", style: "headerBold" }),
  body: text("Check out the latest updates and improvements in our app.", {
    fontColor: "bg-fill-brand-secondary",
    style: "bodyLarge",
  }),
  backgroundImage: { ...picture("category-2"), altText: "Background Image", height: 800, width: 1200 },
  backgroundColor: "text-brand",
  buttons: [
    announcementButton("Learn More", "Learn more", ContentNodeIcon.GOOGLE_COLORED),
    announcementButton("Learn even more", "Learn even more", ContentNodeIcon.OUTLOOK),
  ],
  dismissible: false,
  viewed: false,
  ...place,
  image: null,
  action: null,
  ...overrides,
});

export const createEmptyView = (overrides: Overrides<"EmptyView"> = {}): Card<"EmptyView"> => ({
  __typename: "EmptyView",
  title: text("Test Title"),
  subtitle: text("Test Subtitle"),
  media: typed("Media", { type: MediaTypeEnum.VIDEO, source: picture("sunrise.gif") }),
  actions: [{ ...link("Test Action", "tovoapp://store/123"), variant: ActionVariant.PRIMARY }],
  ...place,
  ...overrides,
});

export const createMerchantAnnouncementCard = (
  overrides: Overrides<"MerchantAnnouncementCard"> = {},
): Card<"MerchantAnnouncementCard"> => ({
  __typename: "MerchantAnnouncementCard",
  merchantAnnouncement: typed("MerchantAnnouncement", {
    id: "announcement-1",
    body: "Our spring collection has landed, and it won't be here for long",
    image: picture("category-5"),
    reze: {
      ...mockReze,
      visualTheme: typed("VisualTheme", {
        id: `visual-theme-${mockReze.id}`,
        logoImage: mockReze.visualTheme.logoImage,
      }),
    },
  }),
  timeLabel: "4d ago",
  action: link("View collection", `tovoapp://store/${mockReze.id}/collection/1`),
  ...place,
  ...overrides,
});

/**
 * Takes no overrides, so a test that needs another mini has to spread the result and change it
 * there.
 */
export const createMiniCard = (): Card<"MiniCard"> => ({
  __typename: "MiniCard",
  mini: typed("Mini", {
    id: "1",
    preview: false,
    handle: "test-mini",
    miniIcon: createReducedImageFromUrl(""),
    name: "",
  }),
  displayHints: typed("MiniCardDisplayHints", { options: [MiniCardDisplayOption.DETAILS] }),
  overlayItems: [],
  ...place,
});

/**
 * The card's store has the id 45678, while the product within still belongs to `mockReze` with
 * 1234. Both carry the same offer object.
 */
export const createProductFocusedMerchantCard = (
  overrides: Overrides<"ProductFocusedMerchantCard"> = {},
): Card<"ProductFocusedMerchantCard"> => ({
  __typename: "ProductFocusedMerchantCard",
  productCards: [typed("ProductCard", { product: mockProductWithTovoCashIncentive })],
  overlayItems: [],
  reze: {
    ...mockReze,
    id: "45678",
    tovoCashIncentive: mockTovoCashIncentiveOffer,
    productReviewAnalytics: typed("RezeProductReviewAnalytics", {
      averageRating: 4.6,
      totalProductRatings: 128,
      totalProductReviews: 64,
    }),
  },
  ...place,
  ...overrides,
});

/**
 * The list passed here replaces the empty default, so the card has exactly one overlay.
 */
export const createServerProductFocusedMerchantCard = () =>
  createProductFocusedMerchantCard({ overlayItems: [createOfferOverlay()] });

/**
 * The schema allows a thread card without a conversation; `NonNullable` leaves that case out, so
 * that its fields can be overridden one by one.
 */
type Conversation = NonNullable<ServerContentNode<"ThreadCard">["conversation"]>;

/**
 * Unlike in the other card factories, the override is merged a level down: `{ conversation: {
 * title: "Hi" } }` changes the title and keeps the id, dates and pictures. The card's other fields
 * can't be overridden, and it gets a place but no size.
 */
export const createThreadCard = (overrides: { conversation?: Partial<Conversation> } = {}) =>
  ({
    __typename: "ThreadCard",
    conversation: typed("Conversation", {
      id: createGIDString({
        domain: "corvane",
        model: "AgentConversation",
        modelId: "0b8ad3c2-54a1-4c1f-9a43-6f1a3d8f7c55",
      }),
      title: "Test Thread",
      lastMessageSentAt: "2025-08-12T12:00:00Z",
      lastUpdatedAt: "2025-08-12T12:00:00Z",
      recentProductImages: [picture("category-1"), picture("category-4")],
      ...overrides.conversation,
    }),
    ...firstPlace,
  }) satisfies ServerContentNode<"ThreadCard"> & typeof firstPlace;

// What an `OrderDeliveryCard` shows

export const createTrackedItemReze = (overrides: Sample<Reze> = {}) => ({
  __typename: "Reze" as const,
  id: faker.string.uuid(),
  name: "Test Reze",
  corvaneId: "reze_123",
  visualTheme: {
    __typename: "VisualTheme" as const,
    id: faker.string.uuid(),
    logoImage: { ...picture("petalwork-logo?format=png"), altText: "Reze Logo", height: 100, width: 100 },
  },
  ...overrides,
});

/**
 * `Sample` allows overrides with fields missing at any depth, but the spread replaces whole
 * fields: passing a `tracker` with only an id drops the carrier. The default order and its store
 * are built even when `order` is overridden, so a call draws the same number of random ids either
 * way.
 */
export const createTrackedItemDelivery = (overrides: Sample<Delivery> = {}) => ({
  __typename: "Delivery" as const,
  sellerName: "Reze Name",
  id: faker.string.uuid(),
  status: DeliveryStatus.IN_TRANSIT,
  deliveryFlags: [],
  tracker: {
    __typename: "DeliveryTracker" as const,
    id: faker.string.uuid(),
    carrierInfo: { __typename: "Carrier" as const, id: "usps", name: "USPS", imageUrl: "image.png" },
  },
  deliveryLineItems: [],
  order: { __typename: "Order" as const, id: faker.string.uuid(), reze: createTrackedItemReze() },
  ...overrides,
});
