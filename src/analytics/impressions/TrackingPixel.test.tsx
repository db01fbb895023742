import { signal } from "@preact/signals-react";
import { NavigationRouteContext } from "@react-navigation/native";
import { act, render } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { CurrentPageContext, DEFAULT_CURRENT_PAGE_CONTEXT } from "@/core/currentPage/context";
import { createCurrentPage } from "@/core/currentPage/createCurrentPage";
import { PageType } from "@/core/currentPage/pageType";
import { fakeVisibility } from "@/testing/fakeVisibility";
import { TrackingPixel } from "./TrackingPixel";
import { useSharedTrackedIds, VirtualizedTrackingProvider } from "./VirtualizedTrackingProvider";

const show = fakeVisibility();
beforeAll(() => void jest.useFakeTimers());
afterAll(() => {
  Reflect.deleteProperty(globalThis, "IntersectionObserver");
  jest.useRealTimers();
});

test("reports once when half of it is seen, and again for another subject in the same row", async () => {
  const seen = jest.fn();
  const row = (id: string) => (
    <TrackingPixel id={id} eventData={id} onImpression={seen}>
      <Text>row</Text>
    </TrackingPixel>
  );
  const { rerender } = await render(row("a"));
  await show(0.4);
  expect(seen).not.toHaveBeenCalled();
  await show(0.5);
  await show(0);
  await show(1);
  expect(seen.mock.calls).toEqual([["a"]]);

  await rerender(row("b"));
  await show(1);
  expect(seen.mock.calls).toEqual([["a"], ["b"]]);
});

test("what is longer than the screen counts as seen when it fills half of it", async () => {
  const seen = jest.fn();
  await render(<TrackingPixel id="a" onImpression={seen} />);
  await show(0.1, 3200);
  expect(seen).not.toHaveBeenCalled();
  await show(0.15, 3200);
  expect(seen).toHaveBeenCalledTimes(1);
});

const SharedIds = ({ children }: { children: ReactNode }) => useSharedTrackedIds()(children);

test.each([
  ["a list", VirtualizedTrackingProvider],
  ["a place that shares its memory", SharedIds],
])("in %s an id reports once in a page view, though its row comes and goes", async (_, Around) => {
  const seen = jest.fn();
  const pageViewUuid = signal("first");
  const page = {
    ...DEFAULT_CURRENT_PAGE_CONTEXT,
    pageViewUuidSignal: pageViewUuid,
    getPageViewUuid: () => pageViewUuid.peek(),
  };
  const list = (key: string) => (
    <CurrentPageContext value={page}>
      <Around>
        <VirtualizedTrackingProvider key={key}>
          <TrackingPixel id="a" eventData="a" onImpression={seen} />
          <TrackingPixel id="b" eventData="b" onImpression={seen} resetImpressionOnNavigationBlur={false} />
        </VirtualizedTrackingProvider>
        <TrackingPixel id="a" eventData="a" onImpression={seen} />
      </Around>
    </CurrentPageContext>
  );
  const { rerender } = await render(list("row"));
  await show(1);
  await rerender(list("the row again"));
  await show(1);
  expect(seen.mock.calls).toEqual([["a"], ["b"]]);

  await act(async () => (pageViewUuid.value = "second"));
  await show(0);
  await show(1);
  expect(seen.mock.calls).toEqual([["a"], ["b"], ["a"]]);
});

test("a change of tab, which tells the next page view ahead, lets an id report again", async () => {
  const seen = jest.fn();
  const page = createCurrentPage(DEFAULT_CURRENT_PAGE_CONTEXT);
  const comeToTab = () => page.beginPageView({ pageType: PageType.OrdersList, routeKeys: ["orders"] });
  comeToTab();
  await render(
    <CurrentPageContext value={page}>
      <NavigationRouteContext value={{ key: "orders", name: "Orders" }}>
        <VirtualizedTrackingProvider>
          <TrackingPixel id="a" onImpression={seen} />
        </VirtualizedTrackingProvider>
      </NavigationRouteContext>
    </CurrentPageContext>,
  );
  await show(1);
  await act(async () => page.resetPageViewUuid());
  await act(async () => void comeToTab());
  await show(0);
  await show(1);
  expect(seen).toHaveBeenCalledTimes(2);
});

test("with a minimum view time, leaving or removal before it reports nothing", async () => {
  const seen = jest.fn();
  const pixel = <TrackingPixel id="a" minimumViewTime={500} onImpression={seen} />;
  const { unmount } = await render(pixel);
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  await show(1);
  await wait(499);
  await show(0);
  await wait(1000);
  await show(1);
  await wait(100);
  await unmount();
  await wait(1000);
  expect(seen).not.toHaveBeenCalled();

  await render(pixel);
  await show(1);
  await wait(500);
  expect(seen).toHaveBeenCalledTimes(1);
});
