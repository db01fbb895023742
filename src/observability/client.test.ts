/*
 * Follows events from the client through its facets to recording handlers, and changes of the
 * globals from the client to the handlers' stores. The handlers are mocks, so the tests read back
 * what each was given. The last test uses the in-memory store directly, where every setter answers
 * whether it changed something.
 */
import { MobileObservabilityClient } from "./client";
import { InternalAnalytics } from "./facets/InternalAnalytics";
import { InternalMeter } from "./facets/InternalMeter";
import { InternalTracer } from "./facets/InternalTracer";
import { InMemoryUpdateGlobals } from "./globals";
import { createRecordingFactories } from "./recording/factories";
import { sampleApplication, sampleStartOptions } from "./recording/samples";

const make = createRecordingFactories({ record: () => jest.fn() });
/**
 * A timer runs after the promise callbacks already queued, so a handler's rejection has been dealt
 * with by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

test("every analytics handler gets its own stamped copy, and a failing one is logged", async () => {
  const logger = make.logger();
  const failure = new TypeError("no room");
  // The failing handler comes first, so the working one would miss the event if a rejection
  // stopped the round.
  const failing = make.analyticsHandler({ handleEvent: jest.fn(() => Promise.reject(failure)) });
  const working = make.analyticsHandler();
  const options = sampleStartOptions({ handlers: [failing, working] });
  const client = new MobileObservabilityClient().bindAnalytics(new InternalAnalytics(options, logger));

  const before = Date.now();
  client.analytics.trackScreenView({ source: "WEB", "@type": "mine" });

  const [event] = working.handleEvent.mock.calls[0];
  expect(event).toEqual({
    payload: { source: "WEB", "@type": "screenView" },
    createdTimeMs: expect.any(Number),
    application: sampleApplication(),
    source: "RN",
    handlerMetadata: {},
  });
  expect(event.createdTimeMs).toBeGreaterThanOrEqual(before);
  // `toBe` compares identity: a handler that changes its event must not change that of another.
  expect((failing.handleEvent as jest.Mock).mock.calls[0][0]).not.toBe(event);

  await settled();
  // The tags run from the facet to the handler's class to the name of the error.
  expect(logger.error.mock.calls).toEqual([
    [
      {
        tags: ["InternalAnalytics", "RecordingAnalyticsHandler", "TypeError"],
        message: "no room",
        error: failure,
      },
    ],
  ]);
});

test("the stamp overwrites what the caller of a meter sent under the same names", () => {
  const handler = make.metricHandler();
  const meter = new InternalMeter(sampleStartOptions({ handlers: [handler] }));
  // The cast gets fields past the compiler that the meter's type does not accept. No value is
  // given, and the counter goes up by 1.
  meter.increment({ name: "opened", source: "WEB", createdTimeMs: 1, application: "mine" } as never);
  expect(handler.handleEvent.mock.calls[0][0]).toMatchObject({
    name: "opened",
    value: 1,
    type: "counter",
    source: "RN",
    application: sampleApplication(),
  });
  expect(handler.handleEvent.mock.calls[0][0].createdTimeMs).toBeGreaterThan(1);
});

test("a span has an identifier once every handler is done, even when all fail", async () => {
  const failing = make.tracerHandler({ handleEvent: () => Promise.reject(new Error("closed")) });
  const tracer = new InternalTracer(sampleStartOptions({ handlers: [failing] }));
  // The pattern checks the start of a version 4 UUID. Without a bound tracer, the identifier is an
  // empty string.
  expect(await tracer.startSpan({ name: "boot" })).toMatch(/^[\da-f]{8}-[\da-f]{4}-4/);
  expect(await new MobileObservabilityClient().tracer.startSpan({ name: "boot" })).toBe("");
});

test("globals reach the handlers of every bound facet, a shared store once", () => {
  const [shared, own] = [make.globals(), make.globals()];
  // Both handlers of a facet hold the same store, so four handlers stand for two stores, and each
  // store must record exactly one call.
  const withGlobals = (globals: typeof shared) =>
    sampleStartOptions({
      handlers: [make.analyticsHandler({ globals }), make.analyticsHandler({ globals })],
    });
  const client = new MobileObservabilityClient()
    .bindAnalytics(new InternalAnalytics(withGlobals(shared)))
    .bindMeter(new InternalMeter(withGlobals(own) as never));
  client.globals.setId({ type: "user", value: 7 });
  for (const globals of [shared, own]) {
    expect((globals.setId as jest.Mock).mock.calls).toEqual([[{ type: "user", value: 7 }]]);
  }
});

test("the globals store answers what changed", () => {
  const store = new InMemoryUpdateGlobals();
  const flag = (key: string, type: "Beta" | "Feature" = "Beta") => ({ key, type, variant: true });

  expect(store.setId({ type: "user", value: 7 })).toBe(true);
  expect(store.setId({ type: "user", value: 7 })).toBe(false);
  // An id without a value removes its key: "user" is not among the keys below, while the four
  // others are there without having been set here.
  expect(store.setId({ type: "user" })).toBe(true);
  expect(Object.keys(store.values.ids)).toEqual(["account", "organization", "reze", "device_install"]);

  // Sizes are rounded before they are kept, 375.4 to 375 and 812.5 to 813, so sending the rounded
  // size afterwards changes nothing.
  expect(store.setScreenDimensions({ width: 375.4, height: 812.5 })).toBe(true);
  expect(store.values.screenDimensions).toEqual({ width: 375, height: 813 });
  expect(store.setScreenDimensions({ width: 375, height: 813 })).toBe(false);

  expect(store.addFlags([flag("a"), flag("b", "Feature")])).toBe(true);
  // A flag already held with the same variant is no change, even when listed twice.
  expect(store.addFlags([flag("a"), flag("a")])).toBe(false);
  expect(store.clearFlag(flag("unknown"))).toBe(false);
  expect(store.clearFlags("Beta")).toBe(true);
  expect(Object.keys(store.values.flags)).toEqual(["b"]);

  expect(store.setOther({ a: 1, b: 2 })).toBe(true);
  expect(store.setOther({})).toBe(false);
  // An undefined value deletes its key, while an empty object leaves all as it was.
  expect(store.setOther({ a: undefined })).toBe(true);
  expect(store.values.other).toEqual({ b: 2 });
});
