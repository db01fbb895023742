/**
 * Describes metrics and logs as the client holds them, each with its time, and the exporter that
 * sends them in batches.
 */
export type Attributes = Record<string, unknown>;

export interface MetricPoint {
  name: string;
  value: number;
  attributes: Attributes;
}

export interface LogEntry {
  body: unknown;
  attributes: Attributes;
}

/** Moments are milliseconds since the epoch. */
export interface Timed {
  time: number;
}

export type HeldMetric = MetricPoint & Timed & { kind: "counter" | "histogram" };
export type HeldLog = LogEntry & Timed;

export interface Exporter {
  exportMetrics(batch: HeldMetric[]): Promise<void>;
  exportLogs(batch: HeldLog[]): Promise<void>;
}
