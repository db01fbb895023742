/*
 * Builds a whole home feed and single sections of each kind out of five made-up stores.
 * `productOf` makes a product, `productCards` wraps it in cards, and `section` adds what the
 * server says around them. The static feed stays in the server's shape, while the `mock…` sections
 * go through `toFeedSections` and can be drawn directly. Everything is made once, at load, and
 * draws from one seeded generator, so adding or moving a draw changes the products made after it.
 */
import { ContentItemSize, OverlayItemKind, OverlayItemPosition, SectionDisplayOption } from "@app/schema";
import { CDN_ORIGIN } from "@/core/endpoints";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { Reze, RezeVideo, ServerContentNode, ServerSection } from "@/features/feed/serverTypes";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { mockDiscoveryProduct, mockReze, usd } from "./discoveryProducts";
import { createMerchantAnnouncementCard } from "./feedCards";
import { faker, randomPicture } from "./generator";
import { createOverlayItem, createServerProductCard } from "./productCards";

/**
 * The ids count from 1, so Petalwork is "1" and its theme "visual-theme-1". `satisfies` checks the
 * list but keeps its exact type, from which `Store` is taken.
 */
const stores = [
  ["Petalwork", "petalwork"],
  ["Saltgrass Row", "saltgrass-row"],
  ["Tidepool Sunday", "tidepool-sunday"],
  ["Lantern Quarter", "lantern-quarter"],
  ["Copper Quince", "copper-quince"],
].map(([name = "", handle], index) => ({
  ...mockReze,
  id: String(index + 1),
  name,
  websiteUrl: `https://${handle}.example`,
  visualTheme: {
    __typename: "VisualTheme" as const,
    id: `visual-theme-${index + 1}`,
    featuredImages: [picture(`${handle}-cover`)],
    logoImage: picture(`${handle}-logo?format=png`),
  },
})) satisfies Reze[];
type Store = (typeof stores)[number];

/**
 * Has to stay a function declaration: `stores` calls it above this line while the module loads,
 * and a `const` would not be set yet.
 */
function picture(name: string) {
  return createReducedImageFromUrl(`${CDN_ORIGIN}/cdn/${name}`);
}

/**
 * The default picture is evaluated on each call, so every product gets its own draw unless an
 * image is passed. It is drawn before the id, the name and the price.
 */
const productOf = (reze: Store, image = createReducedImageFromUrl(randomPicture())) => {
  // Kept in a variable because the product's address has to contain the same id.
  const id = faker.string.uuid();
  return {
    ...mockDiscoveryProduct,
    id,
    title: faker.commerce.productName(),
    url: `${reze.websiteUrl}/products/${id}?user_id=1&utm_source=tovo_app`,
    price: usd(faker.commerce.price({ min: 10, max: 300 })),
    images: [image],
    reze,
  };
};

const overlayItems = [createOverlayItem(OverlayItemKind.FAVOURITE, OverlayItemPosition.BOTTOM_RIGHT)];

/**
 * Each card gets a new product, but a given `image` and the overlay list are shared by all of
 * them.
 */
const productCards = (reze: Store, count: number, image?: ReturnType<typeof picture>) =>
  Array.from({ length: count }, () =>
    createServerProductCard({ product: productOf(reze, image), overlayItems }),
  );

const title = (text: string) => ({ __typename: "SectionGeneralHeader" as const, title: text });

/** What the server says of a section beside its cards. */
function section(id: string, cards: readonly ServerContentNode[], size: ContentItemSize = ContentItemSize.M) {
  // The set leaves one entry for each kind of card, so eight product cards give a single item
  // type. There is no next page, and the nodes are all that the section has.
  return {
    id: `gid://tovoapp/HomeFeed/${id}`,
    metadata: {
      sectionId: id,
      itemSize: size,
      itemTypes: [...new Set(cards.map(({ __typename }) => __typename))],
    },
    items: { nodes: cards, pageInfo: { hasNextPage: false, endCursor: null } },
  };
}

/**
 * The film is the same for every store; only the preview picture is the store's own.
 */
const onFilm = (reze: Store) => ({
  options: [SectionDisplayOption.ELEVATED, SectionDisplayOption.VIDEO],
  backgroundMedia: {
    source: {
      __typename: "Video" as const,
      url: `${CDN_ORIGIN}/cdn/lookbook-2.mp4`,
      previewImage: reze.visualTheme?.featuredImages?.[0],
    },
  },
});

/**
 * The spread comes after `url`, so the cover's own address wins. Spreading a missing cover adds
 * nothing and doesn't throw.
 */
const onPicture = (reze: Store) => ({
  options: [SectionDisplayOption.ELEVATED, SectionDisplayOption.IMAGE],
  backgroundMedia: {
    source: { __typename: "Image" as const, url: "", ...reze.visualTheme?.featuredImages?.[0] },
  },
});

const ROUNDS = 6;

/**
 * One round is five sections with 24 product cards (8 + 4 + 6 + 6) and one announcement. Six
 * rounds make 30 sections.
 */
const roundOfSections = (round: number): ServerSection[] => {
  // The compiler can't tell how long `stores` is. The cast holds as long as the list has at least
  // four entries.
  const [shelf, grid, cover, small] = stores as [Store, Store, Store, Store];
  // The round keeps the ids apart: the shelf of the first one is `static_shelf_0`, of the second
  // `static_shelf_1`.
  const id = (name: string) => `static_${name}_${round}`;
  return [
    {
      __typename: "ShelfSection",
      header: title(shelf.name),
      itemsInView: 2.5,
      ...section(id("shelf"), productCards(shelf, 8), ContentItemSize.S),
    },
    {
      __typename: "ListSection",
      header: title(grid.name),
      itemsPerRow: 2,
      ...section(id("grid"), productCards(grid, 4)),
    },
    {
      __typename: "ShelfSection",
      header: title(cover.name),
      itemsInView: 2,
      displayHints: onPicture(cover),
      ...section(id("cover"), productCards(cover, 6)),
    },
    {
      __typename: "ListSection",
      header: title("News"),
      itemsPerRow: 1,
      ...section(id("news"), [createMerchantAnnouncementCard()]),
    },
    {
      __typename: "ListSection",
      header: title(small.name),
      itemsPerRow: 3,
      ...section(id("small"), productCards(small, 6), ContentItemSize.S),
    },
  ];
};

/** The home feed of nobody, as the server would answer it. */
export const staticFeed = Array.from({ length: ROUNDS }, (_, round) => roundOfSections(round)).flat();

/** The answer of a feed without sections. */
export const feedMockResponse = {
  feed: {
    __typename: "Feed" as const,
    id: "home/merchant_focused@2024-09-04",
    header: null,
    errors: [],
    sections: {
      __typename: "FeedSectionConnection" as const,
      nodes: [],
      pageInfo: { __typename: "PageInfo" as const, endCursor: null, hasNextPage: false },
    },
  },
};

// Sections of one kind, ready to be drawn

const [first, second, third] = stores as [Store, Store, Store];

/** What the shoppable videos play when they are pressed. "Video events" then lists what happens to them. */
export const mockVideos = (
  [
    ["lookbook-2", first],
    ["lookbook-1", second],
    ["film-evening", third],
  ] as const
).map(([film, reze]) => ({
  __typename: "RezeVideo",
  id: film,
  videoUrl: `${CDN_ORIGIN}/cdn/${film}.mp4`,
  previewImage: reze.visualTheme.featuredImages[0] ?? null,
  source: null,
  quality: null,
  reze,
  products: [productOf(reze), productOf(reze)],
})) satisfies RezeVideo[];

/**
 * Converts a single section, but the result is still a list, which is why it is spread or
 * destructured below.
 */
const ready = (server: ServerSection) => toFeedSections([server]);

/**
 * The header, subject and cards belong to the first store, while the videos come from all three.
 */
export const mockShoppableVideos = ready({
  __typename: "RezeVideoSection",
  header: title(first.name),
  subject: { __typename: "RezeSubject", subjectId: first.id, reze: first },
  displayHints: onFilm(first),
  action: { __typename: "RezeVideoCollection", videos: mockVideos },
  ...section("shoppable_video", productCards(first, 4)),
});

/**
 * The order counts, since the two shelves are taken out by position below. In the second one all
 * six cards show the same GIF.
 */
export const mockVideoShelves = [
  ...ready({
    __typename: "ShelfSection",
    header: title(second.name),
    itemsInView: 2,
    displayHints: onFilm(second),
    ...section("video_shelf", productCards(second, 6)),
  }),
  ...ready({
    __typename: "ShelfSection",
    header: title("In motion"),
    itemsInView: 1.5,
    ...section("gif_shelf", productCards(third, 6, picture("sunrise.gif")), ContentItemSize.L),
  }),
];

/**
 * Without `displayHints` there is no background, so the pictures are those of the products alone.
 */
export const mockImageShelves = ready({
  __typename: "ShelfSection",
  header: title(third.name),
  itemsInView: 2.5,
  ...section("image_shelf", productCards(third, 8)),
});

export const mockImageGrids = ready({
  __typename: "ListSection",
  header: title(second.name),
  itemsPerRow: 2,
  ...section("image_grid", productCards(second, 6)),
});

/**
 * Takes the first section of each list, for callers that need just one. If the conversion gave an
 * empty list, these would be undefined.
 */
export const [mockShoppableVideo] = mockShoppableVideos;
export const [mockVideoShelf, mockGifImageShelf] = mockVideoShelves;
export const [mockImageShelf] = mockImageShelves;
export const [mockImageGrid] = mockImageGrids;
