/*
 * Crosses a table of sample cards with a table of sizes when the module loads, which gives 13
 * times 6, or 78, sections in the shape the server sends. The component converts them with
 * `toFeedSections` and shows them in an ordinary feed list, under the element it is given. Product
 * and variant cards stand in shelves of five; any other card has a section to itself.
 */
import type { ContentItemSize } from "@app/schema";
import { signal } from "@preact/signals-react";
import { type ReactElement, useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { CDN_ORIGIN } from "@/core/endpoints";
import {
  createAnnouncementCard,
  createEmptyView,
  createMerchantAnnouncementCard,
  createMiniCard,
  createProductFocusedMerchantCard,
  createServerProductFocusedMerchantCard,
  createThreadCard,
  createTrackedItemDelivery,
} from "@/developer/samples/feedCards";
import {
  createProductCardMaximumBadging,
  createProductCardReviews,
  createServerProductCard,
  createServerProductDetailsCard,
  createServerProductVariantCard,
} from "@/developer/samples/productCards";
import { Feed } from "@/features/feed/list/Feed";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { ServerContentNode, ServerSection, TrackedDelivery } from "@/features/feed/serverTypes";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

/**
 * The nulls come first so that the sample's own values replace them where it has any.
 */
const trackedItem = {
  state: null,
  deliveryMethodType: null,
  customName: null,
  ...createTrackedItemDelivery(),
} as TrackedDelivery;

/**
 * The key becomes part of the section's title and id. A new entry adds six sections, one for each
 * size.
 */
const cards: { readonly [name: string]: ServerContentNode } = {
  Product: createServerProductCard(),
  "Product with reviews": createProductCardReviews(),
  "Product with all badges": createProductCardMaximumBadging(),
  "Product variant": createServerProductVariantCard(),
  "Product details": createServerProductDetailsCard(),
  "Store by its products": createProductFocusedMerchantCard(),
  "Store with an offer": createServerProductFocusedMerchantCard(),
  "News of a store": createMerchantAnnouncementCard(),
  Announcement: createAnnouncementCard(),
  Mini: {
    ...createMiniCard(),
    mini: {
      id: "1",
      handle: "wardly",
      name: "Wardly",
      miniIcon: createReducedImageFromUrl(`${CDN_ORIGIN}/cdn/mini-wardly?format=png`),
    },
  },
  Conversation: createThreadCard(),
  Delivery: { __typename: "OrderDeliveryCard", trackedItem },
  "Empty view": createEmptyView(),
};

/**
 * How many cards of a shelf fit side by side; 3.5 leaves the fourth one cut in half. The mapped
 * type demands a number for every size in the schema, so a new size there is a type error until it
 * is added here.
 */
const itemsInView: { readonly [Size in ContentItemSize]: number } = {
  XXS: 4,
  XS: 3.5,
  S: 3,
  M: 2,
  L: 1,
  XL: 1,
};
/**
 * `Object.keys` keeps the order written above, so each card runs from XXS to XL.
 */
const sizes = Object.keys(itemsInView) as ContentItemSize[];
/**
 * Matched against `__typename`, not against the keys of `cards`.
 */
const inShelves = new Set(["ProductCard", "ProductVariantCard"]);

const sections = Object.entries(cards).flatMap(([name, card]) =>
  sizes.map((size): ServerSection => {
    // For example "Product XXS". It is unique because each name meets each size once.
    const id = `${name} ${size}`;
    const fields = {
      id,
      header: { __typename: "SectionGeneralHeader" as const, title: id },
      metadata: { sectionId: id, itemSize: size, itemTypes: [card.__typename] },
    };
    return inShelves.has(card.__typename)
      ? {
          ...fields,
          __typename: "ShelfSection",
          itemsInView: itemsInView[size],
          items: { nodes: Array.from({ length: 5 }, () => card) },
        }
      : { ...fields, __typename: "SingleSection", item: card };
  }),
);

const loading = signal(false);
const feedId = signal(undefined);

/** Each of the feed's cards in every size, without a server. */
export function CardsGallery({ above }: { above: ReactElement }) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  // Choosing a theme renders this again with a new `above`; the memo spares converting all the
  // sections and keeps the same signal for the feed.
  const shown = useMemo(
    () => signal(toFeedSections(sections, { isAccessibleFontScale })),
    [isAccessibleFontScale],
  );
  return (
    <Feed
      pageType={PageType.FeedSection}
      sections={shown}
      loading={loading}
      feedId={feedId}
      headerComponent={above}
    />
  );
}
