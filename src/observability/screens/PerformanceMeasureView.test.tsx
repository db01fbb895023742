/*
 * Follows one measurement from the registered navigation through a rendered screen and the
 * timeline's observer to the histogram. The route key ties the steps together: the test registers
 * the start under it, and the view inside the fake route looks the start up by the same key.
 */
import { performance as timeline } from "node:perf_hooks";
import { NavigationRouteContext } from "@react-navigation/native";
import { render, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { state } from "../instrumentation/observability";
import { openTelemetry } from "../metrics";
import { pagePerformance } from "../pages/pagePerformance";
import { installPerformanceMonitoring } from "../startupMarks";
import { PerformanceMeasureView } from "./PerformanceMeasureView";
import { registerNavigation } from "./registerNavigation";
import { usePerformanceMeasureProps } from "./usePerformanceMeasureProps";

// The timeline is the process's own, so an observer left behind would disturb the files that follow.
let stopMonitoring: () => void;
beforeAll(() => {
  // The navigation start and the view's end are both read from the global performance, so it has
  // to be the timeline that is observed, and in place before the observer starts.
  Object.defineProperty(globalThis, "performance", { value: timeline });
  stopMonitoring = installPerformanceMonitoring();
});
afterAll(() => stopMonitoring());

const Product = ({ isLoaded }: { isLoaded: boolean }) => (
  <NavigationRouteContext value={{ key: "Product-1", name: "Product" }}>
    <PerformanceMeasureView performanceMeasureProps={usePerformanceMeasureProps([isLoaded], "offers")}>
      <Text>Shoes</Text>
    </PerformanceMeasureView>
  </NavigationRouteContext>
);

test("a screen is measured from its navigation until the user can use it", async () => {
  const histogram = jest.spyOn(openTelemetry, "histogram");
  // Leaves out measures of the app's start, such as PerformanceLogicBundle, which the monitoring
  // may add to the same histogram.
  const measured = () =>
    histogram.mock.calls.map(([point]) => point).filter(({ name }) => name.startsWith("S"));
  const error = jest.spyOn(bugsnag, "error").mockReturnValue(undefined);
  pagePerformance.setQuietDuration(0);
  pagePerformance.setPageStartMark();
  registerNavigation("Product-1");
  // Lies between the navigation and the first render, so a start taken at the render would miss
  // these 50 milliseconds.
  await new Promise((resolve) => setTimeout(resolve, 50));

  await render(<Product isLoaded={false} />);
  expect(screen.getByText("Shoes")).toBeTruthy();
  expect(state.attributes.value).toMatchObject({ screen: "Product", interactive: false });
  await screen.rerender(<Product isLoaded />);
  // Falling back to not loaded must change nothing: the pass stays interactive, so the frame
  // already requested is not cancelled and no second measure follows.
  await screen.rerender(<Product isLoaded={false} />);
  await waitFor(() => expect(measured()).toHaveLength(1));

  expect(state.attributes.value).toMatchObject({ screen: "Product", interactive: true });
  expect(measured()[0]).toMatchObject({
    name: "ScreenInteractive",
    attributes: { screen: "Product", variant: "offers", os: "ios" },
  });
  // One millisecond below the pause, because a timer and the finer clock may disagree by a
  // fraction.
  expect(measured()[0]?.value).toBeGreaterThanOrEqual(49);
  // No navigation object surrounds the screen, so it counts as focused and its time is handed on
  // to the page as well.
  expect(pagePerformance.getInteractiveTime("unknown")).toBe(measured()[0]?.value);
  expect(error).not.toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringContaining("interactive changed") }),
    expect.anything(),
  );
});
