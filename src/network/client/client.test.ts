import { gql } from "@apollo/client";
import { type LoggedDebuggingEvent, readEventLog } from "@/core/eventLog";
import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { appBootPriorityLink } from "@/network/links/appBootPriorityLink";
import { setFeatureHeaders } from "@/network/links/featureHeaders";
import { setOpenMini } from "@/network/links/miniLinks";
import { authStorage } from "@/network/tokens/authStorage";
import { openTelemetry } from "@/observability/metrics";
import { keyValueStore } from "@/platform/keyValueStore";
import { type Answers, fakeNetwork } from "@/testing/fakeNetwork";
import { buildApolloClient } from "./buildApolloClient";

appBootPriorityLink.ungateImmediately();
const client = buildApolloClient();

async function send(
  name: string,
  { answers, ...context }: Record<string, unknown> & { answers?: Answers } = {},
) {
  const requests = fakeNetwork(answers ?? { [name]: { name: "Tovo" } });
  const query = gql(`query ${name} { name }`);
  const outcome = await client.query({ query, context, fetchPolicy: "no-cache" }).catch((error) => error);
  return { requests, outcome };
}

async function headersOf(context?: Record<string, unknown>) {
  const { requests } = await send("Greeting", context);
  return Object.fromEntries(requests[0]?.headers ?? []);
}

const flags = { sessionConsistentFeatures: "", overriddenFeatures: "f_1=t", clientDrivenFlagsEnabled: true };

test.each([
  ["unknown flags", {}, {}, {}],
  ["an empty answer", flags, {}, { "x-features": "", "x-feature-overrides": "f_1=t" }],
  ["no overrides", { ...flags, clientDrivenFlagsEnabled: false }, {}, { "x-features": "" }],
  ["a first launch", flags, { skipFeaturesHeader: true, isFirstLaunch: true }, { "first-launch": "true" }],
])("the server hears of the flags: %s", async (_case, features, context, expected) => {
  setFeatureHeaders(features);
  const {
    "x-features": on,
    "x-feature-overrides": overrides,
    "first-launch": first,
  } = await headersOf(context);
  expect({ "x-features": on, "x-feature-overrides": overrides, "first-launch": first }).toEqual(expected);
  setFeatureHeaders();
});

test("a request tells who asks, and where", async () => {
  await authStorage.set("accessToken", "token");
  await CachedAsyncStorage.setItem(
    "deviceLocation",
    '{"coords":{"latitude":52.5,"altitude":null},"timestamp":7}',
  );
  await CachedAsyncStorage.setItem("beaconsDetected", "[]");
  await CachedAsyncStorage.setItem("previewHeader", '{"feeds":"é"}');
  const closeFirst = setOpenMini("quiz");
  const close = setOpenMini("board");
  closeFirst();
  expect(await headersOf({ headers: { "X-Mine": "1", "Accept-Language": "xx" } })).toMatchObject({
    authorization: "Bearer token",
    "accept-language": "en-US",
    "x-miniappid": "board",
    "x-location": "52.5,0,0,0,7",
    "x-location-mocked": "0",
    "x-beacons": "W10=",
    "x-preview": '{"feeds":"\\u00e9"}',
    "x-mine": "1",
  });
  close();
  expect(await headersOf()).not.toHaveProperty("x-miniappid");
  // Who has just signed in may be somebody else.
  const { requests } = await send("CurrentUser");
  expect([requests[0]?.headers.get("x-location"), requests[0]?.headers.get("x-beacons")]).toEqual([
    null,
    null,
  ]);
});

test("an unreadable location is dropped and stops no request", async () => {
  await CachedAsyncStorage.setItem("deviceLocation", "{lat");
  expect(await headersOf()).not.toHaveProperty("x-location");
  expect(await keyValueStore.getItem("deviceLocation")).toBeNull();
});

test.each([
  ["SessionLaunch", 2, 1],
  ["Greeting", 1, 0],
])("a lost connection: %s is sent %i times", async (name, times, counted) => {
  const count = jest.spyOn(openTelemetry, "counter").mockClear();
  const { requests, outcome } = await send(name, { answers: {} });
  expect(requests).toHaveLength(times);
  expect(outcome).toBeInstanceOf(TypeError);
  expect(count.mock.calls.filter(([{ name }]) => name === "GraphqlRetry")).toHaveLength(counted);
});

test("a request without an answer fails after ten seconds", async () => {
  jest.useFakeTimers();
  const ended = jest.fn();
  const asked = send("Greeting", { answers: { Greeting: () => new Promise(() => {}) } }).then(ended);
  await jest.advanceTimersByTimeAsync(9_900);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  jest.useRealTimers();
  await asked;
  expect(ended).toHaveBeenCalledWith(expect.objectContaining({ outcome: expect.any(Error) }));
});

test("the event log shows an operation without what signs the user in", async () => {
  const events: LoggedDebuggingEvent[] = [];
  const end = readEventLog((event) => events.push(event));
  fakeNetwork({ SignIn: { signIn: { accessToken: "secret-1", user: "Ida" } } });
  const mutation = gql`mutation SignIn($code: String) { signIn(code: $code) { accessToken user } }`;
  await client.mutate({ mutation, variables: { code: "secret-2" }, fetchPolicy: "no-cache" });
  end();
  const event = events.find(({ type }) => type === "apollo");
  expect(event).toMatchObject({ title: "SignIn", event: { operationType: "mutation" } });
  expect(JSON.stringify(event)).toContain("Ida");
  expect(JSON.stringify(event)).not.toContain("secret");
});
