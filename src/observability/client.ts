/*
 * Gathers a logger, a meter, analytics and a tracer behind one client, and passes the start, the
 * flush and changes of the globals on to them. Empty facets hold the places until real ones are
 * bound, so callers need no checks. Bind before `start`, which reaches only the facets bound at
 * that moment. A change of the globals is likewise told only to the handlers present then: a facet
 * bound later does not hear earlier values from here.
 */
import { EmptyAnalytics, EmptyLogger, EmptyMeter, EmptyTracer } from "./facets/empty";
import { EmptyUpdateGlobals } from "./globals";
import type { Analytics, Logger, Meter, ObservabilityClient, Tracer, UpdateGlobals } from "./types";

export class MobileObservabilityClient implements ObservabilityClient {
  logger: Logger = EmptyLogger.Instance;
  meter: Meter = EmptyMeter.Instance;
  analytics: Analytics = EmptyAnalytics.Instance;
  tracer: Tracer = EmptyTracer.Instance;

  /**
   * Each function looks up the facets when it is called, so this object stays valid after a facet
   * is replaced. What the stores answer is dropped.
   */
  readonly globals: UpdateGlobals = {
    setFlag: (flag) => this.tellHandlers((globals) => globals.setFlag(flag)),
    clearFlag: (flag) => this.tellHandlers((globals) => globals.clearFlag(flag)),
    addFlags: (flags) => this.tellHandlers((globals) => globals.addFlags(flags)),
    clearFlags: (type) => this.tellHandlers((globals) => globals.clearFlags(type)),
    setCurrentScreen: (screen) => this.tellHandlers((globals) => globals.setCurrentScreen(screen)),
    setScreenDimensions: (dimensions) =>
      this.tellHandlers((globals) => globals.setScreenDimensions(dimensions)),
    setId: (id) => this.tellHandlers((globals) => globals.setId(id)),
    setToken: (token) => this.tellHandlers((globals) => globals.setToken(token)),
    setOther: (values) => this.tellHandlers((globals) => globals.setOther(values)),
  };

  /**
   * Returns the client, as the other binds do, so that they can be chained.
   */
  bindLogger(logger: Logger) {
    this.logger = logger;
    return this;
  }

  bindMeter(meter: Meter) {
    this.meter = meter;
    return this;
  }

  bindAnalytics(analytics: Analytics) {
    this.analytics = analytics;
    return this;
  }

  bindTracer(tracer: Tracer) {
    this.tracer = tracer;
    return this;
  }

  start() {
    for (const facet of this.facets) facet.start();
  }

  flush() {
    for (const facet of this.facets) facet.flush();
  }

  sendDiagnostics() {}

  private get facets() {
    return [this.logger, this.meter, this.analytics, this.tracer];
  }

  private tellHandlers(tell: (globals: UpdateGlobals) => unknown) {
    // Several handlers share one store, which needs to hear it once.
    const sinks = this.facets.flatMap(({ startOptions }) =>
      startOptions.handlers.map((handler) => handler.globals),
    );
    // The set compares by identity: two separate stores with equal contents are both told.
    for (const globals of new Set(sinks)) tell(globals);
  }
}

/**
 * Accepts every call and does nothing. Its binds return the client but keep the empty facets.
 */
export class EmptyObservabilityClient implements ObservabilityClient {
  static readonly Instance = new EmptyObservabilityClient();

  readonly logger = EmptyLogger.Instance;
  readonly meter = EmptyMeter.Instance;
  readonly analytics = EmptyAnalytics.Instance;
  readonly tracer = EmptyTracer.Instance;
  readonly globals = EmptyUpdateGlobals.Instance;

  bindLogger(_logger: Logger) {
    return this;
  }
  bindMeter(_meter: Meter) {
    return this;
  }
  bindAnalytics(_analytics: Analytics) {
    return this;
  }
  bindTracer(_tracer: Tracer) {
    return this;
  }
  start() {}
  flush() {}
  sendDiagnostics() {}
}

/** The one way to logs, metrics, analytics and spans. What is sent before the start-up is lost. */
export const Observability = new MobileObservabilityClient();
