import type { Exporter, HeldLog, HeldMetric, LogEntry, MetricPoint } from "./types";

interface ExportOptions {
  /** Exports at once, with everything else that is held. */
  immediately?: boolean;
}

const EXPORT_AT = 500;
/** Reached only while a collector keeps the exports waiting. The newest are dropped then. */
const HELD_AT_MOST = 5000;

/** Exports one kind of record, one batch after the other. */
function outbox<Held>(send: (batch: Held[]) => Promise<void>) {
  let held: Held[] = [];
  let sending = Promise.resolve();
  const flush = () => {
    sending = sending.then(async () => {
      if (!held.length) return;
      const batch = held;
      held = [];
      await send(batch);
    });
    return sending;
  };
  return {
    flush,
    async add(record: Held, immediately?: boolean) {
      if (held.length < HELD_AT_MOST) held.push(record);
      if (immediately) await flush();
      else if (held.length === EXPORT_AT) void flush();
    },
  };
}

/** Holds metrics and log records until they are exported: when the app goes to the background, or many wait. */
export class OpenTelemetryMiniClient {
  private readonly metrics;
  private readonly logs;

  constructor({ exporter }: { exporter: Exporter }) {
    this.metrics = outbox<HeldMetric>((batch) => exporter.exportMetrics(batch));
    this.logs = outbox<HeldLog>((batch) => exporter.exportLogs(batch));
  }

  counter = (point: MetricPoint, options?: ExportOptions) =>
    this.metrics.add({ ...point, kind: "counter", time: Date.now() }, options?.immediately);

  histogram = (point: MetricPoint, options?: ExportOptions) =>
    this.metrics.add({ ...point, kind: "histogram", time: Date.now() }, options?.immediately);

  log = (entry: LogEntry, options?: ExportOptions) =>
    this.logs.add({ ...entry, time: Date.now() }, options?.immediately);

  exportMetrics = () => this.metrics.flush();

  exportLogs = () => this.logs.flush();
}
