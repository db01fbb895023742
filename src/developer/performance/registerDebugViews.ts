import { debugViews } from "@/observability/screens/debugViews";
import { PerformanceReportVisualizerContainer } from "./PerformanceReportVisualizerContainer";
import { PlaceholderReport } from "./PlaceholderAccumulatorVisualizer";

/** Lends the developer's views to the measured screens. Called once, before the first screen. */
export function registerDebugViews() {
  debugViews.TimeToInteractive = PerformanceReportVisualizerContainer;
  debugViews.Placeholders = PlaceholderReport;
}
