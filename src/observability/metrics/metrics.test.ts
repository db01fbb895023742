import { AppState } from "react-native";
import { state } from "../instrumentation/observability";
import { distribution, healthCheck, increment, log, openTelemetry, timeStats } from ".";

const counter = jest.spyOn(openTelemetry, "counter");
const histogram = jest.spyOn(openTelemetry, "histogram");
const logged = jest.spyOn(openTelemetry, "log");

beforeEach(() => {
  jest.clearAllMocks();
  state.attributes.value = { screen: "Home", interactive: true };
});

const appState = { state__appState: AppState.currentState, state__screen: "Home", state__interactive: true };

test("attributes become text and are joined by the state of the app", () => {
  const cyclic: Record<string, unknown> = {};
  cyclic.self = cyclic;
  increment("AppOpen", {
    count: 3,
    ok: true,
    list: [1, 2],
    extra: null,
    cyclic,
    environment: "mine",
    state__screen: "mine",
  });
  increment("AppOpen");
  expect(counter.mock.calls.map(([point]) => point.attributes)).toEqual([
    { count: "3", ok: "true", list: "[1,2]", cyclic: "[object Object]", environment: "mine", ...appState },
    {},
  ]);
});

test("an error is logged with its message and stack", () => {
  const error = new Error("Lost");
  log(error, { a: 1, pushToken: "T1" });
  expect(logged.mock.calls[0]?.[0]).toMatchObject({
    body: "Lost",
    attributes: {
      a: "1",
      pushToken: "[REDACTED]",
      environment: "development",
      stack: error.stack,
      ...appState,
    },
  });
});

test("a health check counts the build alone", () => {
  healthCheck("tracking_screen");
  expect(counter.mock.calls[0]?.[0]).toEqual({
    name: "ReleaseHealthCheck",
    value: 1,
    attributes: {
      feature_name: "tracking_screen",
      min_version: "2.218",
      os: "ios",
      app_environment: "development",
    },
  });
  expect(logged.mock.calls[0]?.[0].attributes).toMatchObject(appState);
});

test("a timer runs from its last start and reports once", () => {
  const now = jest.spyOn(performance, "now");
  now.mockReturnValueOnce(100).mockReturnValueOnce(200).mockReturnValueOnce(250.5);
  timeStats.startRecording("MinisFetch");
  timeStats.startRecording("MinisFetch");
  timeStats.reportRecording("MinisFetch", { os: "mine" });
  timeStats.reportRecording("MinisFetch");
  timeStats.startRecording("MinisFetch");
  timeStats.dropRecording("MinisFetch");
  timeStats.reportRecording("MinisFetch");
  expect(histogram).toHaveBeenCalledTimes(1);
  expect(histogram.mock.calls[0]?.[0]).toMatchObject({ value: 50.5, attributes: { os: "mine" } });
});

test.each([Number.NaN, -1, 86_400_000])("drops the impossible duration %p", (value) => {
  distribution("AttestationTime", value);
  expect(histogram).not.toHaveBeenCalled();
});
