import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import * as Clipboard from "expo-clipboard";
import { produceEventBusEvent } from "@/core/eventBus";
import { addDebuggingEvent, type DebuggingEventType, type LoggedDebuggingEvent } from "@/core/eventLog";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { renderApp } from "@/testing/renderApp";
import { DebuggingLoggerGate } from "./DebuggingLoggerGate";
import { exportTimeline } from "./exportTimeline";
import { createTimeline } from "./timeline";

const logged = (key: string, entry: Partial<LoggedDebuggingEvent> = {}): LoggedDebuggingEvent => ({
  key,
  eventCreatedAt: "2026-01-01T00:00:00.000Z",
  event: {},
  ...entry,
});

test("a burst of events is drawn at once and at its end, and the oldest events go", () => {
  jest.useFakeTimers();
  const timeline = createTimeline();
  const drawn = jest.fn();
  timeline.state.subscribe(drawn);
  drawn.mockClear();

  for (let key = 1; key <= 600; key += 1) {
    timeline.add(logged(String(key)));
    if (key === 300) jest.advanceTimersByTime(10);
  }
  jest.advanceTimersByTime(1000);
  expect(drawn).toHaveBeenCalledTimes(2);
  expect(timeline.state.value).toMatchObject({ unreadEventsCount: 500 });
  expect(timeline.state.value.events.map(({ key }) => key).slice(0, 2)).toEqual(["600", "599"]);

  timeline.onMarkAsSeen("600");
  timeline.onMarkAsSeen("600");
  jest.advanceTimersByTime(1000);
  expect(timeline.state.value.unreadEventsCount).toBe(499);
  timeline.onClearUnreadEvents();
  jest.advanceTimersByTime(1000);
  expect(timeline.state.value).toMatchObject({ unreadEventsCount: 0, events: { length: 500 } });
  jest.useRealTimers();
});

const loop: Record<string, unknown> = { size: 10n };
loop.self = loop;

test.each<[DebuggingEventType | undefined, Partial<LoggedDebuggingEvent>, object]>([
  [
    "apollo",
    {
      event: { elapsed: 5, response: { value: "{}" }, query: { value: "query Q" }, other: 1 },
      error: new TypeError("No network"),
    },
    { elapsed: 5, response: "{}", query: "query Q", error: { name: "TypeError", message: "No network" } },
  ],
  ["quillet", { title: "product_view/2.1", event: { a: 1 } }, { schema: "product_view", a: 1 }],
  ["statsd", { title: "statsd boot" }, { name: "statsd boot", value: 0, type: "gauge", attributes: {} }],
  [
    "statsd",
    { title: "x", event: { attributes: '{"a":1}' } },
    { name: "x", value: 0, type: "gauge", attributes: { a: 1 } },
  ],
  ["protobuf", { title: "Protobuf: tap", event: { a: 1 } }, { eventType: "tap", a: 1 }],
  [undefined, { title: "Hello" }, { level: "info", message: "Hello" }],
  ["eventbus", { event: loop }, { size: "10", self: "[Circular]" }],
])("exports an event of type %p", (type, entry, event) => {
  const [exported] = JSON.parse(exportTimeline([logged("1", { type, ...entry })]).text);
  expect(exported.event).toEqual(event);
});

test("counts what it exports in a fixed order, without links", () => {
  const types = ["logging", "resourceLink", "statsd", "statsd"] as const;
  const events = types.map((type, key) => logged(String(key), { type }));
  expect(exportTimeline(events)).toMatchObject({ count: 3, types: "statsd: 2, logging: 1" });
  expect(exportTimeline(events.slice(1, 2))).toEqual({ text: "[]", count: 0, types: "" });
});

test("the debugger comes back after a new installation, and copies what has happened", async () => {
  setPersistedState("debuggerEnabled", null);
  await KeychainStorage.set("debuggerEnabled", true);
  await renderApp(<DebuggingLoggerGate />);
  const pill = await screen.findByTestId("DEBUGGER_PILL");
  expect(await getPersistedState("debuggerEnabled")).toBe(true);

  await act(() => {
    produceEventBusEvent("user_registered", undefined as never);
    addDebuggingEvent({ title: "Hello", event: { from: "here" } });
  });
  await waitFor(() => expect(pill.props.accessibilityLabel).toMatch(/, \d+ new/));
  await fireEvent.press(screen.getByTestId("DEBUGGER_PILL"));
  await fireEvent.press(await screen.findByText("Hello"));
  await screen.findByText("from: here");

  jest.spyOn(Clipboard, "setStringAsync").mockRejectedValueOnce(new Error("Too large"));
  await fireEvent.press(screen.getByText("Copy all"));
  await screen.findByText("The timeline could not be copied");
});
