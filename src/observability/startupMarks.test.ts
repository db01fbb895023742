/*
 * Runs the monitoring on Node's timeline with invented startup times and reads what reaches the
 * histogram and the end-to-end tunnel.
 */
import { performance as timeline } from "node:perf_hooks";
import { waitFor } from "@testing-library/react-native";
import { openTelemetry } from "./metrics";
import { installPerformanceMonitoring, markContentAppeared } from "./startupMarks";

jest.mock("expo-battery", () => ({
  addLowPowerModeListener: jest.fn(),
  isLowPowerModeEnabledAsync: async () => true,
}));

test("the start is reported with the state of the phone, component timings of React are not", async () => {
  // The bundle's expected value of 100 is the end less the entry point's start, 120 - 20.
  const startup = { initializeRuntimeStart: 10, executeJavaScriptBundleEntryPointStart: 20, endTime: 120 };
  Object.defineProperty(timeline, "rnStartupTiming", { value: startup });
  Object.defineProperty(globalThis, "performance", { value: timeline });
  const histogram = jest.spyOn(openTelemetry, "histogram");
  const journey = jest.fn();
  Object.assign(globalThis, { e2eTunnel: journey });

  const stop = installPerformanceMonitoring();
  markContentAppeared();
  // The second call must add nothing, or the histogram would get three points instead of two.
  markContentAppeared();
  performance.measure("Button", { start: 0, end: 1, detail: { devtools: {} } });
  // The bundle's measure comes from a timer and the boot time from an animation frame, so neither
  // exists yet when the calls above return.
  await waitFor(() => expect(histogram).toHaveBeenCalledTimes(2));
  stop();

  const points = Object.fromEntries(histogram.mock.calls.map(([point]) => [point.name, point]));
  expect(points.PerformanceLogicBundle).toMatchObject({ value: 100, attributes: { battery_saving: "true" } });
  expect(points.PerformanceUIBootTime?.value).toBeGreaterThan(0);
  expect(journey).toHaveBeenCalledWith({
    channel: "performance",
    data: { measurement: expect.objectContaining({ metric: "PerformanceLogicBundle", value: 100 }) },
  });
});
