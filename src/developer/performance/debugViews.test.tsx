import { performance as timeline } from "node:perf_hooks";
import { NavigationRouteContext } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import { useEffect } from "react";
import { usePlaceholderAccumulator } from "@/observability/placeholderContext";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { PlaceholderAccumulator } from "@/observability/screens/PlaceholderAccumulator";
import { keyValueStore } from "@/platform/keyValueStore";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { calcScore } from "./apdex";
import { registerDebugViews } from "./registerDebugViews";

test.each([
  [600, "satisfied"],
  [600.01, "tolerating"],
  [1499, "tolerating"],
  [1500, "frustrated"],
  [Number.NaN, "frustrated"],
])("%p ms leave users %s", (duration, score) => expect(calcScore(duration)).toBe(score));

let report: ReturnType<typeof usePlaceholderAccumulator>["reportVisibleArea"];

function Placeholder() {
  const { reportVisibleArea, dead } = usePlaceholderAccumulator();
  useEffect(() => {
    if (!dead) report = reportVisibleArea;
  }, [reportVisibleArea, dead]);
  return null;
}

test("a screen shows its measurements once the switch is on", async () => {
  Object.defineProperty(globalThis, "performance", { value: timeline });
  await keyValueStore.setItem("apdexVisualizerEnabled", "true");
  registerDebugViews();
  await render(
    <AppThemeProvider>
      <NavigationRouteContext value={{ key: "Store-1", name: "Store" }}>
        <PerformanceMeasureView>
          <PlaceholderAccumulator>
            <Placeholder />
            <PlaceholderAccumulator dead>
              <Placeholder />
            </PlaceholderAccumulator>
          </PlaceholderAccumulator>
        </PerformanceMeasureView>
      </NavigationRouteContext>
    </AppThemeProvider>,
  );
  await screen.findByText("Count: 0");
  await screen.findByText(/^\d+\.\d\d ms$/);

  await act(() => report("box", { width: 750, height: 1000 }));
  expect(screen.getByText("Placeholders: 🔴 Majority")).toBeTruthy();
  await act(() => report("box", { width: 0, height: 0 }));
  expect(screen.getByText("Placeholders: 🟢 Minority")).toBeTruthy();
  expect(screen.getByText("Count: 0")).toBeTruthy();
  expect(screen.getByText("Max Coverage: 75.0%")).toBeTruthy();
});
