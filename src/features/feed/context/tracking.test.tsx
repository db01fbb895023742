import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { PageType } from "@/core/currentPage/pageType";
import { useTovoAdTracker } from "@/features/feed/ads/useTovoAdTracker";
import { FeedContextProvider } from "@/features/feed/legacy/FeedContext";
import { FeedSectionProvider as LegacySectionProvider } from "@/features/feed/legacy/FeedSectionProvider";
import { useFeedSectionContext as useLegacySectionContext } from "@/features/feed/legacy/sectionContext";
import { useFeedTracking as useLegacyFeedTracking } from "@/features/feed/legacy/tracking";
import type { FeedSection } from "@/features/feed/types";
import { FeedSectionProvider } from "./FeedSectionProvider";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const events = () => reported.mock.calls.map(([event]) => event);

// Everything that is watched is on the screen.
class Observer {
  constructor(readonly callback: (entries: unknown[]) => void) {}
  observe(target: unknown) {
    this.callback([{ target, isIntersecting: true, intersectionRatio: 1 }]);
  }
  unobserve() {}
}
beforeAll(() => {
  Object.assign(globalThis, { IntersectionObserver: Observer });
});
afterAll(() => {
  Reflect.deleteProperty(globalThis, "IntersectionObserver");
});
beforeEach(() => reported.mockClear());

const olderSection = {
  __typename: "ShoppingFeedShopsSection",
  id: "old",
  layout: { kind: "RAIL" },
  gid: { modelId: "" },
} as const;
const newerSection: FeedSection = {
  __typename: "SingleSection",
  id: "new",
  yPos: 4,
  absoluteYPos: 9,
  virtual: false,
  grouped: false,
  cardWidth: 100,
  centered: false,
  elevated: false,
  withDividerLine: false,
  hasDarkTheme: false,
};

/** What a view inside the sections gets from the hook. */
async function inside<Result>(useHook: () => Result, wrapper: (props: { children: ReactNode }) => ReactNode) {
  const { result } = await renderHook(useHook, { wrapper: (props) => <>{wrapper(props)}</> });
  return result.current;
}

test("an older section reports that it was seen, once", async () => {
  const { generateTrackingId, trackingValues } = await inside(useLegacySectionContext, ({ children }) => (
    <FeedContextProvider pageType={PageType.Store} pageValue="12" feedId="f">
      <LegacySectionProvider section={olderSection} sectionPosition={2}>
        {children}
      </LegacySectionProvider>
    </FeedContextProvider>
  ));
  expect(events()).toEqual([
    {
      type: "entity_recommendation_impressions",
      sectionId: "old",
      sectionFormat: "RAIL",
      containerId: "old",
      containerType: "feed_section",
      sectionYPos: 2,
      xPos: 0,
      yPos: 2,
      entityId: "old",
      entityType: "feed_section",
      feedId: "f",
    },
  ]);
  expect(trackingValues.modelId).toBeUndefined();
  expect(generateTrackingId({ entityId: "5" })).toBe(
    '{"pageType":"store","pageValue":"12","sectionId":"old","sectionPosition":2,"entityId":"5"}',
  );
});

test("sponsored stores report the section they stand in", async () => {
  const ads = await inside(useTovoAdTracker, ({ children }) => (
    <FeedSectionProvider section={newerSection}>
      <LegacySectionProvider section={olderSection} sectionPosition={0} isSectionTrackingEnabled={false}>
        {children}
      </LegacySectionProvider>
    </FeedSectionProvider>
  ));
  await act(async () => {
    ads.tovoAdOnView({ adResponseId: "", adType: "TOVO_CASH_OFFER" });
    ads.tovoAdOnPress({ adResponseId: null, adType: "TOVO_CASH_OFFER" });
    ads.tovoAdOnView({ adResponseId: "r", adType: "TOVO_CASH_OFFER", campaignId: null, xPos: 1, yPos: 0 });
  });
  // The older section stands first on its page, so the place comes from the newer one.
  expect(events()).toEqual([
    {
      type: "tovo_ads_ad_impression",
      adResponseId: "r",
      adType: "TOVO_CASH_OFFER",
      sectionId: "old",
      sectionYPos: 4,
      xPos: 1,
      yPos: 0,
    },
  ]);
});

test("the older tracker also works in a server-driven section, and without naming what was pressed", async () => {
  const tracking = await inside(useLegacyFeedTracking, ({ children }) => (
    <FeedSectionProvider section={newerSection}>{children}</FeedSectionProvider>
  ));
  tracking.entityPressed();
  expect(events()).toMatchObject([
    {
      type: "entity_recommendation_clicks",
      sectionId: "new",
      sectionFormat: "SingleSection",
      sectionYPos: 4,
      entityId: "new",
      entityType: "feed_section",
    },
  ]);
});
