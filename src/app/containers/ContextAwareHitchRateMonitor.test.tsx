import { act } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";
import { serverFlags } from "@/core/flags/flagState";
import { openTelemetry } from "@/observability/metrics";
import type { HitchRateMonitor } from "@/observability/screens/HitchRateMonitor";
import { renderApp } from "@/testing/renderApp";
import { ContextAwareHitchRateMonitor } from "./ContextAwareHitchRateMonitor";

// No frames are drawn here: the test says what was measured.
const mockMonitor = { flush: jest.fn(), report: (_sample: { rateMsPerSecond: number }) => {} };
jest.mock("@/observability/screens/HitchRateMonitor", () => ({
  HitchRateMonitor({ ref, onMetrics }: ComponentProps<typeof HitchRateMonitor>) {
    require("react").useImperativeHandle(ref, () => mockMonitor);
    mockMonitor.report = onMetrics;
    return null;
  },
}));
const measure = (rateMsPerSecond: number) => mockMonitor.report({ rateMsPerSecond });

let page: ReturnType<typeof useCurrentPageData>;
function Beside() {
  page = useCurrentPageData();
  return null;
}

test("what was measured until the user went on counts for the page before", async () => {
  const histogram = jest.spyOn(openTelemetry, "histogram");
  serverFlags.value = {
    features: ["f_1"],
    experiments: ["e_1=v_1", "e_2="],
    sessionConsistentFeatures: "",
  };
  await renderApp(
    <>
      <Beside />
      <ContextAwareHitchRateMonitor />
    </>,
  );
  const goTo = (pageType: PageType) =>
    act(async () => void page.beginPageView({ pageType, routeKeys: [pageType] }));
  await goTo(PageType.HomeTab);
  measure(1);
  measure(2);
  await goTo(PageType.Product);
  expect(mockMonitor.flush).toHaveBeenCalledTimes(2);
  measure(3);
  measure(4);

  const pages = histogram.mock.calls.map(([{ value, attributes }]) => [value, attributes?.pageType]);
  expect(pages.slice(1)).toEqual([
    [2, "home_tab"],
    [3, "home_tab"],
    [4, "product"],
  ]);
  expect(histogram.mock.lastCall?.[0].attributes).toMatchObject({ f_1: "true", e_1: "v_1" });
  expect(histogram.mock.lastCall?.[0].attributes).not.toHaveProperty("e_2");
});
