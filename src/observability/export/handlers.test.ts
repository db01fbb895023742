/*
 * Checks what the metrics and tracer handlers hand to the bridge, with an `OpenTelemetry` made of
 * mocks. The metric cases look at names, values and attributes; the span case follows one span
 * from its start to its end, with the globals filled in between.
 */
import { InMemoryUpdateGlobals } from "../globals";
import type { MeterEvent, TracerEvent } from "../types";
import { type OpenTelemetry, Span } from "./bridge";
import { OpenTelemetryMetricsHandler } from "./OpenTelemetryMetricsHandler";
import { OpenTelemetryTracerHandler } from "./OpenTelemetryTracerHandler";

const application = { os: "ios", osVersion: "26", version: "2.0", buildIdentifier: "b1", buildNumber: 7 };
/**
 * The stamp that both event kinds share. Its `createdTimeMs` of 1000 is expected back as the
 * span's `startTimeMs`.
 */
const stamp = { application, createdTimeMs: 1000, source: "RN" } as never as TracerEvent;
const done = () => jest.fn(async () => {});

const openTelemetry = {
  emitDoubleCounter: done(),
  emitDoubleHistogram: done(),
  emitDoubleGauge: done(),
  startSpan: done(),
  forceFlush: jest.fn().mockRejectedValue(new Error("no")),
} satisfies OpenTelemetry;

// The same attribute `size: 3` must stay a number for a counter and become text for a gauge.
test.each([
  ["counter", openTelemetry.emitDoubleCounter, 3],
  ["gauge", openTelemetry.emitDoubleGauge, "3"],
] as const)("hands over a %s", async (type, emit, size) => {
  const handler = new OpenTelemetryMetricsHandler({ openTelemetry });
  await handler.handleEvent({
    ...stamp,
    type,
    name: "files",
    value: 2,
    attributes: { size: 3 },
  } as MeterEvent);
  expect(emit).toHaveBeenCalledWith("files", 2, {
    os: "ios",
    os_version: "26",
    version: "2.0",
    build_identifier: "b1",
    source: "RN",
    size,
  });
  await expect(handler.flush()).resolves.toBeUndefined();
});

test("a span ends with who uses the app and where, over its own attributes", async () => {
  const handler = new OpenTelemetryTracerHandler({ openTelemetry, application: application as never });
  // The handler isn't passed these globals; it reads the same shared instance. Values set here
  // stay for later tests in the file.
  const globals = InMemoryUpdateGlobals.Instance;
  globals.setCurrentScreen({ name: "Home", token: "t1" });
  globals.setId({ type: "user", value: 42 });
  // Equal sides test the border case, which counts as portrait.
  globals.setScreenDimensions({ width: 375, height: 375 });

  const span = { ...stamp, identifier: "s1", name: "load" };
  await handler.handleEvent({ ...span, operation: "START_SPAN", spanKind: "CLIENT" });
  expect(openTelemetry.startSpan).toHaveBeenCalledWith(
    expect.objectContaining({ identifier: "s1", startTimeMs: 1000, spanKind: "Client" }),
  );

  const setAttributes = jest.fn();
  const endSpan = done();
  // The mocked `startSpan` creates no span, so the test registers one itself for the handler to
  // find by its identifier.
  new Span("s1", { setAttributes, endSpan, addEvent: done() });
  // `screen_name` clashes with the globals on purpose: "Home" must win, while `items` passes
  // through.
  const attributes = { screen_name: "Mine", items: 2 };
  await handler.handleEvent({ ...span, operation: "END_SPAN", timestamp: 1500, attributes });
  expect(setAttributes.mock.calls[0]?.[0]).toMatchObject({
    items: 2,
    screen_name: "Home",
    user_id: "42",
    build_number: "7",
    screen_orientation: "portrait",
  });
  expect(endSpan).toHaveBeenCalledWith(1500);
});
