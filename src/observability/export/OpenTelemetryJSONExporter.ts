/*
 * Turns batches of held metrics and log records into OTLP JSON and posts each batch in a single
 * request. Both exports go through `post`, which resolves on a 2xx answer and otherwise throws an
 * `OpenTelemetryClientError`. Nothing is sent again from here.
 */
import { otlpLogs, otlpMetrics } from "./otlp";
import type { Exporter, HeldLog, HeldMetric } from "./types";

export class OpenTelemetryClientError extends Error {
  override name = "OpenTelemetryClientError";

  constructor(
    message: string,
    readonly metadata: { retryAfter?: { seconds: number } } = {},
    options?: ErrorOptions,
  ) {
    super(message, options);
  }
}

/** Browsers let only so much outlive the page. */
const KEPT_ALIVE_BYTES = 60_000;

/** `Retry-After` holds seconds or a date. */
function retryAfterOf(header: string | null) {
  if (!header) return undefined;
  const seconds = Number(header);
  // "120" gives 120 seconds and a date half a minute ahead about 30. A past date gives 0, and
  // unreadable text gives no delay.
  const delay = Number.isNaN(seconds) ? (Date.parse(header) - Date.now()) / 1000 : seconds;
  return Number.isNaN(delay) ? undefined : { seconds: Math.max(0, delay) };
}

/** Posts metrics to the given address, and log records to `/v1/logs` beside it. */
export class OpenTelemetryJSONExporter implements Exporter {
  constructor(
    private readonly endpoint: string,
    private readonly serviceName: string,
  ) {}

  exportMetrics = (batch: HeldMetric[]) => this.post(this.endpoint, otlpMetrics(batch, this.serviceName));

  /**
   * Logs get an address of their own only if the endpoint ends in `/v1/metrics`; any other is used
   * unchanged.
   */
  exportLogs = (batch: HeldLog[]) =>
    this.post(this.endpoint.replace(/\/v1\/metrics$/, "/v1/logs"), otlpLogs(batch, this.serviceName));

  private async post(url: string, content: unknown) {
    const body = JSON.stringify(content);
    const response = await fetch(url, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body,
      keepalive: body.length < KEPT_ALIVE_BYTES,
    }).catch((cause) => {
      // `NotifiableErrorInterceptor` recognises this wording and the one below, so change them
      // together.
      throw new OpenTelemetryClientError("Network request failed", {}, { cause });
    });
    if (response.ok) return;
    throw new OpenTelemetryClientError(`Non-200 HTTP response (${response.status})`, {
      retryAfter: retryAfterOf(response.headers.get("Retry-After")),
    });
  }
}
