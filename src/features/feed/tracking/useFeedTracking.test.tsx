/*
 * Checks which events leave the tracking hook, with what data and in what order. Both outlets, the
 * reporter and the observability client, are replaced by spies that record calls and send nothing.
 * Each test renders the hook inside a section, calls its methods, then compares everything
 * recorded since the test began. Expected values are built up in layers, from what the section
 * gives to every recommendation event to what one card puts in its place. The fixtures use zeros,
 * a null and a text that is no number on purpose, as those take the less obvious paths.
 */
import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import type { BuyerEvent } from "@/analytics/buyerEvents/buyerEvent";
import { dataSharingQueryCompleted, jurisdictionQueryCompleted } from "@/analytics/consent";
import { analyticsSharedPayload } from "@/analytics/payload/sharedPayload";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { CurrentPageContext, DEFAULT_CURRENT_PAGE_CONTEXT } from "@/core/currentPage/context";
import { FeedSectionProvider } from "@/features/feed/context/FeedSectionProvider";
import type { Reze } from "@/features/feed/serverTypes";
import { CardSize } from "@/features/feed/sizes/cardSize";
import type { ContentNode, FeedSection } from "@/features/feed/types";
import { Observability } from "@/observability/client";
import { useFeedTracking } from "./useFeedTracking";

const reportEvent = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const track = jest.spyOn(Observability.analytics, "track").mockImplementation(() => undefined);
const events = () => reportEvent.mock.calls.map(([event]) => event);
/**
 * Flattens a buyer event to the parts compared here. The store id comes from the outer record, and
 * the fields of entityEvent are spread last, so they would win over a field of the same name.
 */
const buyerEvents = () =>
  track.mock.calls.map(([event]) => {
    const { eventType, rezeId, tovo } = event as BuyerEvent & {
      rezeId: unknown;
      tovo: Record<string, unknown>;
    };
    return { eventType, rezeId, brokerId: tovo.brokerId, ...(tovo.entityEvent as object) };
  });

// The shared payload must be ready and both consent queries marked as completed before the first
// report. These are module-wide values, so setting them once serves all the tests.
beforeAll(async () => {
  await analyticsSharedPayload.prepare;
  jurisdictionQueryCompleted.value = true;
  dataSharingQueryCompleted.value = true;
});
// mockClear forgets the recorded calls but keeps the empty implementations, so still nothing is
// sent.
beforeEach(() => {
  reportEvent.mockClear();
  track.mockClear();
});

/**
 * A store's section with an advertisement. It has both a video and an image, to show that the
 * video's address is reported, and a feed score and candidate rank of 0, to show that these are
 * left out. The cast allows a store with only the fields that matter here.
 */
const sponsored: FeedSection = {
  __typename: "ShelfSection",
  id: "gid://tovoapp/Section/1",
  yPos: 3,
  absoluteYPos: 5,
  virtual: false,
  grouped: false,
  cardWidth: 100,
  centered: false,
  elevated: true,
  withDividerLine: false,
  hasDarkTheme: false,
  items: {},
  metadata: {
    sectionId: "shops",
    algorithm: { name: "ranker", score: 0.4, version: "v2" },
    feedAlgorithm: { name: "mixer", score: 0 },
    candidateRank: 0,
  },
  displayHints: { options: ["ELEVATED"] },
  backgroundImage: { __typename: "Image", url: "https://img.test/cover.png" },
  backgroundVideo: { __typename: "Video", url: "https://img.test/cover.mp4" },
  subject: {
    __typename: "RezeSubject",
    subjectId: "42",
    subjectKind: "REZE",
    reze: {
      id: "42",
      corvaneId: "9001",
      tovoCashIncentive: {
        __typename: "TovoCashCashbackIncentive",
        adMetadata: { adResponseId: "ad-1", adType: "TOVO_CASH_OFFER", campaignHandle: "spring" },
      },
    } as Reze,
  },
};

/**
 * Fixes the page view id to "view", which makes the impression ids predictable. The hook's result
 * is read once, after rendering.
 */
async function trackingIn(section: FeedSection) {
  const page = { ...DEFAULT_CURRENT_PAGE_CONTEXT, getPageViewUuid: () => "view" };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <CurrentPageContext value={page}>
      <FeedSectionProvider section={section}>{children}</FeedSectionProvider>
    </CurrentPageContext>
  );
  return (await renderHook(useFeedTracking, { wrapper })).result.current;
}

/**
 * What the section contributes to each recommendation event. The feed algorithm's score and the
 * candidate rank are missing because their zeros become undefined, and toEqual treats an undefined
 * key like an absent one.
 */
const base = {
  sectionId: "shops",
  sectionFormat: "ShelfSection",
  sectionYPos: 3,
  subjectId: "42",
  subjectType: "REZE",
  brokerId: 42,
  algorithmId: "ranker",
  algorithmScore: 0.4,
  algorithmVersion: "v2",
  feedAlgorithmId: "mixer",
  displayOptions: ["ELEVATED"],
};
/**
 * The page view id and the id of the section's row, not the "shops" of its metadata, which several
 * rows can share.
 */
const sectionImpression = "view-gid://tovoapp/Section/1";
const itself = {
  entityId: "gid://tovoapp/Section/1",
  xPos: 0,
  yPos: 3,
  absoluteYPos: 5,
  impressionId: sectionImpression,
};

// The recommendation event comes before the one about the advertisement. The footer's click is
// compared in full, so a media address or a corvaneRezeId in it would fail the test.
test("a sponsored store's section reports to everyone, and the advertisement only where it belongs", async () => {
  const tracking = await trackingIn(sponsored);
  tracking.sectionViewed();
  tracking.sectionFooterPressed();

  expect(events()).toEqual([
    {
      type: "entity_recommendation_impressions",
      ...base,
      ...itself,
      entityType: "feed_section",
      corvaneRezeId: 9001,
      mediaUrl: "https://img.test/cover.mp4",
    },
    expect.objectContaining({
      type: "tovo_ads_ad_impression",
      adResponseId: "ad-1",
      campaignId: "spring",
      yPos: 3,
    }),
    { type: "entity_recommendation_clicks", ...base, ...itself, entityType: "feed_section_footer" },
    expect.objectContaining({ type: "tovo_ads_ad_click", adResponseId: "ad-1", brokerId: 42 }),
  ]);
  // Buyer events carry the store id as text, "9001", where the recommendation event has the
  // number.
  const paid = { rezeId: "9001", adResponseId: "ad-1", adCampaignId: "spring" };
  expect(buyerEvents()).toMatchObject([
    { eventType: "BUYER_EVENT_TYPE_ENTITY_IMPRESSION", ...paid },
    { eventType: "BUYER_EVENT_TYPE_ENTITY_CLICKED", ...paid },
  ]);
});

// Only the subject is replaced; without a store there is nobody to name as the sponsor.
test("a section without a sponsor reports no advertisement, and one about no store names none", async () => {
  const tracking = await trackingIn({
    ...sponsored,
    subject: { __typename: "ProductListSubject", subjectId: "7", subjectKind: "PRODUCT_LIST" },
  });
  tracking.sectionViewed();
  tracking.sectionPressed();
  expect(events().map(({ type }) => type)).toEqual([
    "entity_recommendation_impressions",
    "entity_recommendation_clicks",
  ]);
  expect(events()[0]).toMatchObject({ subjectId: "7", brokerId: undefined });
});

/**
 * Sold by store 8 in a section about store 42, so a mix-up of the two would show. It has 12
 * reviews but an average of 0.
 */
const shoe: ContentNode<"ProductCard"> = {
  __typename: "ProductCard",
  cardSize: CardSize.M,
  xPos: 1,
  yPos: 0,
  absoluteYPos: 5,
  showReviews: true,
  showRezeName: false,
  showTitle: false,
  showPrice: false,
  showLastPurchasedDate: false,
  displayHints: { options: ["REVIEWS"] },
  product: {
    id: "p1",
    title: "Shoe",
    price: "$40",
    hasDiscount: false,
    isFavorite: false,
    variantId: "gid://corvane/ProductVariant/77",
    reviews: { averageRating: 0, count: 12 },
    eventData: {
      brokerId: "8",
      corvaneRezeId: 800,
      isReferral: true,
      isRestricted: false,
      adMetadata: { adResponseId: "ad-2", campaignHandle: "shoes" },
    },
  },
};
/**
 * Store, display options and position replace those of the section, while its algorithm stays. The
 * variant is the number at the end of its global id, and the average rating of 0 is left out.
 */
const seenShoe = {
  ...base,
  xPos: 1,
  yPos: 0,
  absoluteYPos: 5,
  entityId: "p1",
  entityType: "product",
  brokerId: 8,
  variantId: 77,
  impressionId: `${sectionImpression}-product-p1`,
  isReferral: true,
  totalReviews: 12,
  displayOptions: ["REVIEWS"],
};

test("a product reports its own store, and its own algorithm when it has one", async () => {
  const tracking = await trackingIn(sponsored);
  tracking.productViewed(shoe);
  // With a null score and no version, the section's 0.4 and "v2" must not fill the gaps.
  tracking.productPressed({ ...shoe, algorithm: { name: "own", score: null } });

  expect(events()).toEqual([
    { type: "entity_recommendation_impressions", ...seenShoe, isRestricted: false, corvaneRezeId: 800 },
    {
      type: "entity_recommendation_clicks",
      ...seenShoe,
      algorithmId: "own",
      algorithmScore: undefined,
      algorithmVersion: undefined,
    },
  ]);
  // The same for the view and the press, although the press keeps the store's 800 out of its
  // recommendation event.
  const paid = { rezeId: "800", brokerId: "8", adResponseId: "ad-2", adCampaignId: "shoes" };
  expect(buyerEvents()).toMatchObject([paid, paid]);
});

test("other entities, their actions and interactions", async () => {
  const tracking = await trackingIn(sponsored);
  const card = { entityId: "a", entityType: EntityType.Announcement };
  // A text that is no number is expected to be reported as 0.
  const item = { xPos: 2, yPos: 1, absoluteYPos: 6, reze: { corvaneId: "no number" } };
  tracking.entityViewed({ ...card, item, referral: true, adResponseId: "ad-3" });
  // A press position of 0 gives way to the card's own column, so 2 is expected below.
  tracking.entityPressed({ ...card, item, xPos: 0 });
  // An action keeps its own column 0 and has no impression id.
  tracking.entityActionPressed({ ...card, xPos: 0, yPos: 1, absoluteYPos: 6, actionsLabels: "Archive" });
  tracking.interaction({ ...card, interactionType: InteractionType.LongPressShare });

  const place = { ...base, ...card, xPos: 2, yPos: 1, absoluteYPos: 6 };
  // Shared by the view, the press and the interaction, which ties the three together.
  const impressionId = `${sectionImpression}-announcement-a`;
  expect(events()).toEqual([
    { type: "entity_recommendation_impressions", ...place, impressionId, corvaneRezeId: 0, isReferral: true },
    { type: "entity_recommendation_clicks", ...place, impressionId },
    { type: "entity_recommendation_clicks", ...place, xPos: 0, actionsLabels: "Archive" },
    {
      type: "interaction",
      interactionType: "long_press_share",
      interactionValue: "a",
      pageViewUuid: "view",
      impressionId,
    },
  ]);
  // The press names no store, so the section's must not stand in for it.
  expect(buyerEvents()).toMatchObject([{ brokerId: "42", adResponseId: "ad-3" }, { brokerId: null }]);
});
