/*
 * Gives the four ways of recording a metric one path: each sets the event type, and `record`
 * delivers it without making the caller wait.
 */
import type { Meter, MeterEvent, Metric, MetricHandler, MetricValue } from "../types";
import { Facet } from "./Facet";

export class InternalMeter extends Facet<MeterEvent, MetricHandler> implements Meter {
  readonly className = "InternalMeter";

  increment(metric: Metric) {
    // The 1 comes last and replaces any value the metric carries.
    this.add({ ...metric, value: 1 });
  }

  add(metric: MetricValue) {
    this.record({ ...metric, type: "counter" });
  }

  recordHistogram(metric: MetricValue) {
    this.record({ ...metric, type: "histogram" });
  }

  recordGauge(metric: MetricValue) {
    this.record({ ...metric, type: "gauge" });
  }

  private record(metric: MetricValue & Pick<MeterEvent, "type">) {
    void this.deliver(metric, (handler, event, error) => ({
      message: `[${handler.className}] Failed to handle metric event`,
      metadata: { ...event },
      error,
    }));
  }
}
