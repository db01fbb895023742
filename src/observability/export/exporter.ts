import { isGrayApp } from "@/core/build";
import { bugsnag } from "@/core/crash/bugsnag";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { sleep } from "@/core/lib/sleep";
import { OpenTelemetryClientError, OpenTelemetryJSONExporter } from "./OpenTelemetryJSONExporter";
import type { Exporter } from "./types";

/** Tries again when the collector asks for it, as often as it does. Never fails. */
export class OpenTelemetryExporter implements Exporter {
  constructor(private readonly exporter: Exporter) {}

  exportMetrics: Exporter["exportMetrics"] = (batch) => this.export(() => this.exporter.exportMetrics(batch));

  exportLogs: Exporter["exportLogs"] = (batch) => this.export(() => this.exporter.exportLogs(batch));

  private async export(send: () => Promise<void>) {
    for (;;) {
      try {
        return await send();
      } catch (error) {
        const retryAfter = error instanceof OpenTelemetryClientError ? error.metadata.retryAfter : undefined;
        if (!retryAfter) return bugsnag.error(error);
        await sleep(Math.min(retryAfter.seconds * 1000, LONGEST_TIMER_MILLIS));
      }
    }
  }
}

/** A longer timer would fire at once. */
const LONGEST_TIMER_MILLIS = 2 ** 31 - 1;

/** Internal development builds keep their metrics to themselves. */
export const exporter: Exporter = isGrayApp()
  ? { exportMetrics: async () => {}, exportLogs: async () => {} }
  : new OpenTelemetryExporter(
      new OpenTelemetryJSONExporter(NETWORK_CONSTANTS.OPEN_TELEMETRY_ENDPOINT, "tovo-app"),
    );
