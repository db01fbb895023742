/*
 * Turns performance measures into metrics. The two measures of the app's start are put on the
 * timeline like those of the screens, so one observer reports them all, to the distribution and to
 * the end-to-end tunnel. The battery state is shared through a module variable and read when a
 * measure is reported, not when it began.
 */
import { Platform } from "react-native";
import { BUILD_IDENTIFIER } from "@/core/build";
import { bugsnag } from "@/core/crash/bugsnag";
import { observeLowPowerMode, startupTiming } from "@/platform/performance";
import { type Measure, measure, observeMeasures } from "@/platform/performance/timeline";
import { sendThroughE2ETunnel } from "./instrumentation/e2eTunnel";
import { observability } from "./instrumentation/observability";
import { distribution, log } from "./metrics";
import { AcceptedMetric } from "./metrics/acceptedMetrics";

/**
 * Stays false until the platform has answered, and measures reported before that say so.
 */
let isSavingBattery = false;
let hasContentAppeared = false;

function measureBundleRun() {
  const { bundleStart, bundleEnd } = startupTiming();
  try {
    // Compares with undefined because 0 is a valid time. The error is caught just below, so
    // missing marks are reported without disturbing the start.
    if (bundleStart === undefined || bundleEnd === undefined)
      throw new Error("The bundle's run has no marks");
    measure(AcceptedMetric.PerformanceLogicBundle, { start: bundleStart, end: bundleEnd });
  } catch (error) {
    bugsnag.error(error);
  }
}

/** The app's root calls this when it is first drawn. */
export function markContentAppeared() {
  if (hasContentAppeared) return;
  // Set before the frame is requested, so a second call in the meantime measures nothing.
  hasContentAppeared = true;
  requestAnimationFrame(() => {
    try {
      const { uiStart } = startupTiming();
      if (uiStart === undefined) throw new Error("The app's view has no start mark");
      measure(AcceptedMetric.PerformanceUIBootTime, { start: uiStart });
    } catch (error) {
      log(error, { message: "Cannot trigger performance measurement" });
    }
  });
}

function reportMeasure({ name, duration, detail }: Measure) {
  // The measure's own detail comes last and replaces a general tag of the same name.
  const tags = {
    ...observability.getBootAttributes(),
    os: Platform.OS,
    build_identifier: BUILD_IDENTIFIER,
    battery_saving: isSavingBattery,
    ...detail,
  };
  distribution(name, duration, tags);
  sendThroughE2ETunnel({
    channel: "performance",
    data: { measurement: { metric: name, value: duration, tags } },
  });
}

/**
 * Reports how long the start took, and from then on every performance measure. Called once, by the entry.
 * Gives back the function that ends it.
 */
export function installPerformanceMonitoring() {
  observeLowPowerMode((isOn) => {
    isSavingBattery = isOn;
  });
  // Observes before the timer below adds the bundle's measure, so that this one is reported too.
  const stop = observeMeasures((measures) => measures.forEach(reportMeasure));
  // The bundle is still running now.
  setTimeout(measureBundleRun, 0);
  return stop;
}
