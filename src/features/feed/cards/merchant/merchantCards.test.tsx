import { signal } from "@preact/signals-react";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import type { Reze, TovoCashIncentive } from "@/features/feed/serverTypes";
import { CardSize } from "@/features/feed/sizes/cardSize";
import { type BoostedOffer, CashType } from "@/features/feed/types";
import {
  RecommendationFeedbackContext,
  useRecommendationFeedback,
} from "@/features/feedback/feedbackContext";
import { renderApp } from "@/testing/renderApp";
import { extractMerchantCardTheme } from "./merchantCardTheme";
import { TrackedMerchantCard } from "./TrackedMerchantCard";
import { merchantCardBadge } from "./useMerchantCardBadging";

const cover = { url: "cover.jpg", thumbhash: "c" };
const thumbnail = { url: "thumbnail.jpg", thumbhash: "t" };

test.each([
  [{ coverImage: cover, thumbnailImage: thumbnail }, { coverDominant: "#111111" }, "coverImage", "#111111"],
  [{ thumbnailImage: thumbnail }, { coverDominant: "#111111" }, "coverImage", "#111111"],
  [{ coverImage: cover }, { primary: "#222222", logoDominant: "#333333" }, "brandColor", "#222222"],
  [null, { coverDominant: "#111111", logoDominant: "#333333" }, "logoColor", "#333333"],
  [null, { coverDominant: "#111111" }, undefined, undefined],
])("a brand with %j and %j has the theme %p", (headerTheme, colors, type, backgroundColor) => {
  const theme = extractMerchantCardTheme({ headerTheme, colors });
  expect([theme?.type, theme?.backgroundColor]).toEqual([type, backgroundColor]);
});

const offer = (cashType?: CashType) => ({ cashType, formattedBoostedCash: "$5" }) as BoostedOffer;

test.each([
  [{ promotionalCashBackRate: "12.7", campaign: offer(CashType.EarnTovoCash) }, "12% back"],
  [{ promotionalCashBackRate: 0 }, "0% back"],
  [{ campaign: offer(CashType.EarnTovoCash), hasStoreDiscount: true }, "Earn $5"],
  [{ campaign: offer(CashType.ImmediateDiscount) }, "$5 off"],
  [{ campaign: offer(), hasStoreDiscount: true }, "Store discount"],
  [{}, undefined],
])("of %j the badge says %p", (offers, text) => {
  expect(merchantCardBadge(offers)?.text).toBe(text);
});

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const onPress = jest.fn();
const onLongPress = jest.fn();
beforeEach(() => {
  for (const mock of [reported, onPress, onLongPress]) mock.mockClear();
});

const card = (reze: Partial<Reze>, size?: CardSize) => (
  <TrackedMerchantCard
    reze={{ id: "5", name: "Saltgrass Row", ...reze } as Reze}
    size={size}
    width={180}
    trackingId="card"
    eventData={{}}
    xPos={2}
    yPos={3}
    onPress={onPress}
    onLongPress={onLongPress}
  />
);
// An open sheet hides the screen from screen readers.
const touchable = () => screen.getByTestId("MERCHANT_CARD_TOUCHABLE", { includeHiddenElements: true });

test("a sponsored store reports the click before its page opens, any other none", async () => {
  const tovoCashIncentive: TovoCashIncentive = {
    __typename: "TovoCashCashbackIncentive",
    ratePercentage: 5,
    adMetadata: { adResponseId: "ad", campaignHandle: "summer" },
  };
  onPress.mockImplementationOnce(() => expect(reported).toHaveBeenCalledTimes(1));
  const { rerender } = await renderApp(card({ tovoCashIncentive }));
  expect(screen.getByText("5% back")).toBeOnTheScreen();
  await fireEvent.press(touchable());
  expect(reported.mock.calls[0]?.[0]).toMatchObject({
    type: "tovo_ads_ad_click",
    adResponseId: "ad",
    brokerId: 5,
    campaignId: "summer",
  });
  expect(onPress).toHaveBeenCalledWith("5", 2);

  await rerender(card({}));
  await fireEvent.press(touchable());
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(reported).toHaveBeenCalledTimes(1);
});

const hidden = { "5": signal(false), "6": signal(false) };
type Id = keyof typeof hidden;
const getBlurredRezeSignal = (id: string) => hidden[id as Id];

function Feed({ id }: { id: Id }) {
  const feedback = { ...useRecommendationFeedback(), getBlurredRezeSignal };
  return <RecommendationFeedbackContext value={feedback}>{card({ id })}</RecommendationFeedbackContext>;
}

test("a hidden store is blurred and can only be shown again, until its card shows another store", async () => {
  const blur = () => screen.queryByTestId("recommendation-blur-overlay-ios", { includeHiddenElements: true });

  const { rerender } = await renderApp(<Feed id="5" />);
  expect(blur()).toBeNull();
  await act(async () => {
    hidden["5"].value = true;
  });
  expect(blur()).toBeOnTheScreen();
  await fireEvent.press(touchable());
  expect(await screen.findByText("Show again")).toBeOnTheScreen();
  await fireEvent(touchable(), "longPress");
  expect(onPress).not.toHaveBeenCalled();
  expect(onLongPress).not.toHaveBeenCalled();

  await rerender(<Feed id="6" />);
  expect(blur()).toBeNull();
  await fireEvent.press(touchable());
  await fireEvent(touchable(), "longPress");
  expect(onPress).toHaveBeenCalledWith("6", 2);
  expect(onLongPress).toHaveBeenCalledWith(expect.objectContaining({ id: "6" }));
});

const picture = (url: string) => ({ url });

test.each([
  [undefined, 2],
  [CardSize.XL, 4],
])("a card of size %p shows %i of a store's pictures", async (size, count) => {
  const featuredImages = [null, ...["a", "b", "c", "d", "e"].map(picture)];
  await renderApp(card({ visualTheme: { featuredImages } }, size));
  expect(screen.getAllByTestId("PRODUCT_IMAGE_WRAP", { includeHiddenElements: true })).toHaveLength(count);
});
