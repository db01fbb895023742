import type { ReadonlySignal } from "@preact/signals-react";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { debugViews, type PlaceholderCoverage } from "@/observability/screens/debugViews";
import { ErrorBoundary } from "@/shared/components/error-views/ErrorBoundary";
import { useMayMeasure, useMeasurementsShown } from "./useMeasurementsShown";

const getPerformanceReport = lazyScreen(
  () => import("./PerformanceReportVisualizerContainer"),
  "PerformanceReportVisualizerContainer",
  null,
);
const getPlaceholderReport = lazyScreen(
  () => import("./PlaceholderAccumulatorVisualizer"),
  "PlaceholderReport",
  null,
);
const getUpdateHighlight = lazyScreen(() => import("./UpdateHighlight"), "UpdateHighlight", null);

/** Lends the developer's views to the measured screens. Called once, before the first screen. */
export function registerDebugViews() {
  debugViews.TimeToInteractive = TimeToInteractive;
  debugViews.Placeholders = Placeholders;
  debugViews.Updates = Updates;
}

function TimeToInteractive() {
  if (!useMeasurementsShown()) return null;
  const PerformanceReport = getPerformanceReport();
  return (
    <ErrorBoundary>
      <PerformanceReport />
    </ErrorBoundary>
  );
}

function Placeholders(props: { coverage: ReadonlySignal<PlaceholderCoverage> }) {
  if (!useMeasurementsShown()) return null;
  const PlaceholderReport = getPlaceholderReport();
  return (
    <ErrorBoundary>
      <PlaceholderReport {...props} />
    </ErrorBoundary>
  );
}

function Updates() {
  const [isOn] = usePersistedState<boolean>("highlightUpdatesEnabled");
  const isAllowed = useMayMeasure();
  if (!isOn || !isAllowed) return null;
  const UpdateHighlight = getUpdateHighlight();
  return (
    <ErrorBoundary>
      <UpdateHighlight />
    </ErrorBoundary>
  );
}
