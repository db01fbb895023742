import type { ReadonlySignal } from "@preact/signals-react";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { debugViews, type PlaceholderCoverage } from "@/observability/screens/debugViews";
import { ToolBoundary } from "../ToolBoundary";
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
    <ToolBoundary>
      <PerformanceReport />
    </ToolBoundary>
  );
}

function Placeholders(props: { coverage: ReadonlySignal<PlaceholderCoverage> }) {
  if (!useMeasurementsShown()) return null;
  const PlaceholderReport = getPlaceholderReport();
  return (
    <ToolBoundary>
      <PlaceholderReport {...props} />
    </ToolBoundary>
  );
}

function Updates() {
  const [isOn] = usePersistedState<boolean>("highlightUpdatesEnabled");
  const isAllowed = useMayMeasure();
  if (!isOn || !isAllowed) return null;
  const UpdateHighlight = getUpdateHighlight();
  return (
    <ToolBoundary>
      <UpdateHighlight />
    </ToolBoundary>
  );
}
