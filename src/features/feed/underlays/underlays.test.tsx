import { act, fireEvent, screen } from "@testing-library/react-native";
import { AppState } from "react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { sharedSlot } from "@/core/state/sharedState";
import { FeedSectionContext } from "@/features/feed/context/sectionContext";
import type {
  ReviewAnalytics,
  Reze,
  SectionSubject,
  SectionUnderlay as Underlay,
} from "@/features/feed/serverTypes";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { fakeVisibility } from "@/testing/fakeVisibility";
import { renderApp } from "@/testing/renderApp";
import { GiftOverlay } from "./GiftOverlay";
import { SectionCardReviews } from "./SectionCardReviews";
import { SectionUnderlay } from "./SectionUnderlay";
import { WordmarkOverlay } from "./WordmarkOverlay";

const texts = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(""));
const opened: string[] = [];
beforeEach(() => {
  opened.length = 0;
  urlNavigationFunction.navigate = async ({ url }) => opened.push(url);
  jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
});
afterEach(() => jest.useRealTimers());

test.each<[Underlay, string[]]>([
  [{ __typename: "TextUnderlay", text: "10% off" }, ["10% off"]],
  [
    { __typename: "CarouselUnderlay", textList: ["Free returns", "Gift wrapping"] },
    ["Free returns", "Gift wrapping"],
  ],
  [{ __typename: "CarouselUnderlay", textList: [] }, []],
  [{ __typename: "TovoCashIncentiveUnderlay", incentive: { __typename: "TovoCashOffer" } }, []],
  [{ __typename: "WeatherUnderlay", text: "Sunny" } as never, []],
])("%j", async (underlay, expected) => {
  await renderApp(<SectionUnderlay underlay={underlay} />);
  expect(texts()).toEqual(expected);
});

test("a countdown ends with the day and leads where the server says", async () => {
  jest.useFakeTimers({ now: new Date(2030, 6, 1, 23, 59, 57) });
  const countdownAction = { url: "tovoapp://offers" };
  await renderApp(
    <SectionUnderlay underlay={{ __typename: "CountdownUnderlay", label: "Ends in", countdownAction }} />,
  );
  expect(texts()).toEqual(["Ends in", "0h", "00m", "02s"]);
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(texts()).toEqual(["Ends in", "0h", "00m", "00s"]);
  await fireEvent.press(screen.getByText("Ends in"));
  expect(opened).toEqual(["tovoapp://offers"]);

  // The phone keeps the app open overnight.
  jest.setSystemTime(new Date(2030, 6, 2, 9));
  await act(async () => {
    for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (event !== "change") continue;
      listener("background");
      listener("active");
    }
  });
  expect(texts()).toEqual(["Ends in", "14h", "59m", "59s"]);
});

test.each<[ReviewAnalytics, string[]]>([
  [{ averageRating: 0, totalProductRatings: 0 }, ["0", "★", "(0)"]],
  [{ averageRating: 4.6, totalProductRatings: null }, []],
])("a store's ratings: %j", async (productReviewAnalytics, expected) => {
  const subject: SectionSubject = {
    __typename: "RezeSubject",
    reze: { id: "5", productReviewAnalytics } as Reze,
  };
  const trackingValues = {
    sectionId: "s",
    sectionFormat: "ListSection",
    sectionYPos: 0,
    sectionAbsoluteYPos: 0,
    hasDarkTheme: false,
    subject,
  };
  await renderApp(
    <FeedSectionContext
      value={{ generateTrackingId: () => "", trackingValues, elevatedCardRef: { current: null } }}
    >
      <SectionCardReviews />
    </FeedSectionContext>,
  );
  expect(texts()).toEqual(expected);
});

test.each([
  ["a picture", { image: { url: "https://img.example/fern.png" }, title: "Fern" }, "image-wordmark"],
  ["a drawing", { image: { url: "https://img.example/fern.svg?v=2" } }, "svg-wordmark"],
  ["a title alone", { title: "Fern" }, "text-wordmark"],
  ["neither", { image: null }, undefined],
])("the wordmark of a section with %s", async (_case, wordmark, expected) => {
  await renderApp(<WordmarkOverlay {...wordmark} />);
  expect(screen.queryAllByTestId(/wordmark/).map(({ props }) => props.testID)).toEqual(
    expected ? [expected] : [],
  );
});

test("gifts wait for the start and for somebody to see them, open once a day, and only in the season", async () => {
  const show = fakeVisibility();
  jest.useFakeTimers({ now: new Date(2030, 11, 1, 12) });
  const later = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  const gifts = () => screen.queryAllByTestId("GiftOverlay").length;
  const twoGifts = (
    <>
      <GiftOverlay />
      <GiftOverlay />
    </>
  );
  const bootAsset = sharedSlot("bootAsset", undefined);
  bootAsset.value = { videoUrl: "https://films.example/start.mp4" };

  serverFlags.value = { features: [], experiments: [] } as never;
  const { rerender } = await renderApp(twoGifts);
  await later(0);
  expect(gifts()).toBe(0);

  await act(async () => {
    serverFlags.value = { features: [FeatureFlag.ShoppingEventVisuals], experiments: [] } as never;
  });
  await later(60_000);
  expect(gifts()).toBe(2);

  await act(async () => {
    bootAsset.value = undefined;
  });
  await show(0.2);
  await later(60_000);
  expect(gifts()).toBe(2);

  await show(1);
  await later(1999);
  expect(gifts()).toBe(2);
  await later(1);
  expect(gifts()).toBe(0);

  jest.setSystemTime(new Date(2030, 11, 2, 9));
  await rerender(<GiftOverlay />);
  await fireEvent.press(screen.getByRole("button", { name: "Open the gift" }));
  await later(0);
  expect(gifts()).toBe(0);
  Reflect.deleteProperty(globalThis, "IntersectionObserver");
});
