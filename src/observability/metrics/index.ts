import { Platform } from "react-native";
import { BUILD_FLAVOUR } from "@/core/build";
import { addDebuggingEvent, isEventLogRead } from "@/core/eventLog";
import { redactSecrets } from "@/core/secrets";
import { observeAppActivity } from "@/platform/appState";
import { getInstallDeviceId, hardwareDeviceId } from "@/platform/device";
import { exporter } from "../export/exporter";
import { OpenTelemetryMiniClient } from "../export/OpenTelemetryMiniClient";
import { observability } from "../instrumentation/observability";
import { AcceptedMetric } from "./acceptedMetrics";
import { type Attributes, toRecordString, toText } from "./attributes";

// The one way in which the app reports metrics and remote log records. No call fails its caller or makes it wait.

export const openTelemetry = new OpenTelemetryMiniClient({ exporter });

let installDeviceId: string | undefined;
getInstallDeviceId().then(
  (id) => {
    installDeviceId = id;
  },
  () => {
    // Log records do without the id then.
  },
);

/** Counts one occurrence. */
export function increment(name: AcceptedMetric, attributes?: Attributes, immediately?: boolean) {
  const record = toRecordString(attributes);
  showInEventLog("statsd", name, { type: "increment", name, attributes: record });
  void openTelemetry.counter({ name, value: 1, attributes: record }, { immediately });
}

/** Records one value, as a rule in milliseconds. Takes the names of performance measures too. */
export function distribution(name: string, value: number, attributes?: Attributes, immediately?: boolean) {
  if (observability.onMetricOutOfBound(name, value, attributes)) return;
  const record = toRecordString(attributes);
  showInEventLog("statsd", name, { type: "distribution", name, value, attributes: record });
  void openTelemetry.histogram({ name, value, attributes: record }, { immediately });
}

/** Sends an error or a text to the remote log. */
export function log(message: unknown, attributes?: Attributes, immediately?: boolean) {
  const isError = message instanceof Error;
  const record = {
    ...toRecordString(attributes),
    ...(isError && message.stack && { stack: redactSecrets(message.stack) }),
    install_device_id: installDeviceId,
    hardware_device_id: hardwareDeviceId,
  };
  const body = redactSecrets(isError ? message.message : toText(message));
  showInEventLog("logging", body, { body, attributes: record });
  void openTelemetry.log({ body, attributes: record }, { immediately });
}

const minVersions: Record<string, string> = {
  health_check: "2.204",
  order_history_screen: "2.204",
  order_history_section: "2.204",
  tracking_screen: "2.218",
};

/** Tells that a feature is alive in this build. */
export function healthCheck(featureName: string, immediately?: boolean) {
  const name = AcceptedMetric.ReleaseHealthCheck;
  const attributes = {
    feature_name: featureName,
    min_version: minVersions[featureName],
    os: Platform.OS,
    app_environment: BUILD_FLAVOUR,
  };
  showInEventLog("statsd", `- health-check ${featureName}`, {
    type: "increment",
    name,
    value: 1,
    attributes,
  });
  log(name, attributes, immediately);
  void openTelemetry.counter({ name, value: 1, attributes }, { immediately });
}

const startTimes = new Map<AcceptedMetric, number>();

/** One running timer for each metric. */
export const timeStats = {
  startRecording(name: AcceptedMetric) {
    startTimes.set(name, performance.now());
  },
  /** Without a start there is nothing to report. */
  reportRecording(name: AcceptedMetric, attributes?: Attributes) {
    const startTime = startTimes.get(name);
    if (startTime === undefined) return;
    startTimes.delete(name);
    distribution(name, performance.now() - startTime, { os: Platform.OS, ...attributes });
  },
  dropRecording(name: AcceptedMetric) {
    startTimes.delete(name);
  },
};

function showInEventLog(type: "statsd" | "logging", title: unknown, event: Attributes) {
  if (!isEventLogRead()) return;
  addDebuggingEvent({
    type,
    title: `${type} ${title}`,
    event: { ...event, attributes: JSON.stringify(event.attributes) },
  });
}

observability.assign({ distribution, increment });

observeAppActivity(async (appState) => {
  if (appState !== "background") return;
  await openTelemetry.exportMetrics();
  await openTelemetry.exportLogs();
});
