/*
 * Checks the announcement from the server's incentive to the words on the screen, and what
 * IntroBadge shows for a store. The table test runs the normalizer and announcementInfo without
 * drawing anything. The later tests render either IntroBadge inside a section made by badgeOf, or
 * the announcement component on its own.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { FeedSectionProvider } from "@/features/feed/context/FeedSectionProvider";
import { normalizeTovoCashIncentiveV2 } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import type { Reze, TovoCashIncentive } from "@/features/feed/serverTypes";
import type { FeedSection } from "@/features/feed/types";
import { renderApp } from "@/testing/renderApp";
import { renderNavigation } from "@/testing/renderNavigation";
import { announcementInfo } from "./announcementInfo";
import { IntroBadge } from "./IntroBadge";
import { TovoCashIncentiveAnnouncement } from "./TovoCashIncentiveAnnouncement";

/**
 * Amounts are strings, as in the server's types; the expected texts show how they are formatted,
 * "5.0" as $5 and "7.5" as $7.50.
 */
const usd = (amount: string) => ({ amount, currencyCode: "USD" });
/**
 * The badge shortens both numbers: 4.64 is expected as 4.6, and 1234 ratings as (1.2K).
 */
const rated = { averageRating: 4.64, totalProductReviews: 40, totalProductRatings: 1234 };

/**
 * IntroBadge takes no props and finds its store through the section around it. The sizes and flags
 * only complete the type; what the tests vary is the store, whose id is "5" unless a test
 * overrides it.
 */
const badgeOf = (reze: Partial<Reze>) => {
  const section: FeedSection = {
    __typename: "SingleSection",
    id: "s",
    yPos: 0,
    absoluteYPos: 0,
    virtual: false,
    grouped: false,
    cardWidth: 100,
    centered: false,
    elevated: false,
    withDividerLine: false,
    hasDarkTheme: false,
    subject: { __typename: "RezeSubject", reze: { id: "5", ...reze } as Reze },
  };
  return (
    <FeedSectionProvider section={section}>
      <IntroBadge />
    </FeedSectionProvider>
  );
};

// Each row holds the incentive, then the expected variant, badge text and text after the badge.
// The rows cover a plain rate, an offer with a minimum order value and an offer without one.
test.each<[TovoCashIncentive, string, string, string]>([
  [
    { __typename: "TovoCashCashbackIncentive", ratePercentage: 4.5 },
    "tovoCampaignsOfferCashBack",
    "Earn 5%",
    "back in Tovo Cash",
  ],
  [
    { __typename: "FlatAmountCashbackOffer", cashbackAmount: usd("5.0"), minimumOrderValue: usd("50.0") },
    "tovoCampaignsOffer",
    "Earn $5",
    "on orders of $50+",
  ],
  [
    { __typename: "TovoCashOffer", totalCashDestinationAmount: usd("7.5") },
    "tovoCampaignsOffer",
    "Save $7.50",
    "on your order",
  ],
])("the announcement of %j", (incentive, variant, badgeText, afterBadgeText) => {
  // The normalizer may return nothing. The guard below then hands that empty result to the
  // comparison, which fails instead of announcementInfo throwing.
  const normalized = normalizeTovoCashIncentiveV2(incentive);
  expect(normalized && announcementInfo(normalized)).toEqual({ variant, badgeText, afterBadgeText });
});

test("a store's cash rewards come before its rating", async () => {
  const tovoCashIncentive = {
    __typename: "TovoCashOffer",
    totalCashDestinationAmount: usd("7.0"),
  } as const;
  // The store has both a reward and a rating, so the test shows which of them wins.
  await renderApp(badgeOf({ tovoCashIncentive, productReviewAnalytics: rated }));
  // The line break is the one that the announcement puts between the two texts in its
  // accessibility label.
  expect(screen.getByLabelText("Save $7\non your order")).toBeOnTheScreen();
  expect(screen.queryByTestId("REVIEWS_WRAPPER")).toBeNull();
});

test("a store without a rating or an amount to name has no badge", async () => {
  // The offer names no amount, and an average of 0 counts as no rating.
  await renderApp(
    badgeOf({
      tovoCashIncentive: { __typename: "TovoCashOffer" },
      productReviewAnalytics: { averageRating: 0 },
    }),
  );
  // The pattern matches any text with at least one character, so nothing at all may be written.
  expect(screen.queryByText(/./)).toBeNull();
});

test("a press on a store's rating opens its reviews", async () => {
  const { navigation } = await renderNavigation(badgeOf({ productReviewAnalytics: rated }));
  expect(screen.getByText("4.6")).toBeOnTheScreen();
  expect(screen.getByText("(1.2K)")).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole("button", { name: "See all reviews" }));
  // A partial match, since a route also carries fields such as its generated key. The rezeId is
  // the store id from badgeOf.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: "AllMerchantReviewsDisplay",
    params: { rezeId: "5" },
  });
});

test("an announcement can be one plain text", async () => {
  const cashback = { __typename: "TovoCashCashbackIncentive", ratePercentage: 10 } as const;
  await renderApp(<TovoCashIncentiveAnnouncement incentive={{ cashback }} hideBadgeAndIcon />);
  // The query compares the whole string, so it would fail if the sentence were still split between
  // a badge and a text.
  expect(screen.getByText("Earn 10% back in Tovo Cash")).toBeOnTheScreen();
});
