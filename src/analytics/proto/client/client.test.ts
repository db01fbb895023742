import { Observability } from "@/observability/client";
import { keyValueStore } from "@/platform/keyValueStore";
import { BatchMiddleware } from "./BatchMiddleware";
import { BatchMiddlewareAsyncStorage } from "./BatchMiddlewareAsyncStorage";
import { ProtoRequestError, ProtoResponseError } from "./errors";
import { RetryMiddleware } from "./RetryMiddleware";
import { SimpleProtoClient } from "./SimpleProtoClient";
import type { ProtoEnvelope } from "./types";

const STORE_KEY = "observability.proto-ts.events";
const logger = () => undefined;

const envelope = (id: string): ProtoEnvelope => ({
  client: { message: { id, createdAt: "2026-01-01T00:00:00.000Z", sentAt: null } },
  payload: { "@type": "type.googleapis.com/corvane.Test" },
});

/** Status 0 stands for no network. The last answer stands for all that follow. */
let answers: { status: number; body?: string }[];
let requests: string[][];

beforeEach(async () => {
  jest.useFakeTimers();
  await keyValueStore.removeItem(STORE_KEY);
  answers = [{ status: 200 }];
  requests = [];
  globalThis.fetch = jest.fn(async (_url, init) => {
    const sent = JSON.parse(String(init?.body)) as ProtoEnvelope[];
    requests.push(sent.map(({ client }) => client?.message?.id ?? ""));
    const { status, body = "{}" } = (answers.length > 1 ? answers.shift() : answers[0]) ?? { status: 0 };
    if (status === 0) throw new TypeError("Network request failed");
    return new Response(body, { status, headers: { "x-request-id": "r1" } });
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** One run of the app. */
function start() {
  const storage = new BatchMiddlewareAsyncStorage();
  const batch = new BatchMiddleware({ storage, logger });
  const client = new SimpleProtoClient({ middleware: [batch, new RetryMiddleware({ logger })] });
  return { produce: (...ids: string[]) => client.produceEvents(ids.map(envelope)), client };
}
const stored = async () =>
  JSON.parse((await keyValueStore.getItem(STORE_KEY)) ?? "[]").map(
    ({ client }: ProtoEnvelope) => client?.message?.id,
  );
const ids = (count: number) => Array.from({ length: count }, (_, index) => String(index));

test("stamps the moment of sending, and gives the collector's answer", async () => {
  answers = [{ status: 200, body: '{"accepted": 1}' }];
  const httpOptions = { headers: () => ({ "User-Agent": "Tovo App/1", "content-type": "text/plain" }) };
  await expect(new SimpleProtoClient({ httpOptions }).produceEvent(envelope("a"))).resolves.toMatchObject({
    accepted: 1,
    status: 200,
    requestId: "r1",
  });
  const [url, init] = jest.mocked(fetch).mock.calls[0] ?? [];
  expect(url).toMatch(/\/produce$/);
  expect(Object.fromEntries(init?.headers as Headers)).toEqual({
    "content-type": "application/json",
    "user-agent": "Tovo App/1",
  });
  expect(JSON.parse(String(init?.body))[0].client.message).toEqual({
    id: "a",
    createdAt: "2026-01-01T00:00:00.000Z",
    sentAt: new Date().toISOString(),
  });
});

test.each([
  [{ status: 500 }, ProtoResponseError, "Non-200 HTTP response (500)"],
  [{ status: 502, body: "<p>" }, ProtoRequestError, "Failed to parse response body: <p>"],
  [{ status: 0 }, ProtoRequestError, "HttpProducer produce call failed"],
])("tells how a send failed: %j", async (answer, kind, message) => {
  answers = [answer];
  const sent = new SimpleProtoClient().produceEvent(envelope("a"));
  await expect(sent).rejects.toThrow(kind);
  await expect(sent).rejects.toHaveProperty("message", message);
});

test("gives up a request that takes longer than it may", async () => {
  jest
    .mocked(fetch)
    .mockImplementation(
      (_url, init) =>
        new Promise((_, reject) =>
          init?.signal?.addEventListener("abort", () => reject(new Error("aborted"))),
        ),
    );
  const client = new SimpleProtoClient({ httpOptions: { timeout: 500 } });
  const failure = client.produceEvent(envelope("a")).catch((error) => error.cause.message);
  await jest.advanceTimersByTimeAsync(500);
  expect(await failure).toBe("aborted");
});

test("sends together what comes within a moment, and at once when the app is left", async () => {
  const { produce, client } = start();
  await produce("a");
  await produce("b");
  expect(requests).toEqual([]);
  await jest.advanceTimersByTimeAsync(3000);
  void produce("c");
  client.flush();
  await jest.advanceTimersByTimeAsync(0);
  expect(requests).toEqual([["a", "b"], ["c"]]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(requests).toHaveLength(2);
  expect(await stored()).toEqual([]);
});

test.each([
  ["the collector is out of reach for a while", Array(9).fill({ status: 0 }), 10],
  ["it asks for patience", [{ status: 429 }], 2],
  ["it refuses for good", [{ status: 400 }], 1],
  ["it accepts with an answer that cannot be read", [{ status: 200, body: "" }], 1],
])("sends no event again that has an answer: %s", async (_, failures, expected) => {
  const report = jest.spyOn(Observability.logger, "error");
  answers = [...failures, { status: 200 }];
  await start().produce("a");
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  expect(requests).toEqual(Array(expected).fill(["a"]));
  expect(await stored()).toEqual([]);
  expect(report).toHaveBeenCalledTimes(expected === 1 ? 1 : 0);
});

test("the next run sends what this one could not, also what was under way when the app was left", async () => {
  answers = [{ status: 0 }];
  const { produce, client } = start();
  await produce(...ids(50));
  client.flush();
  await jest.advanceTimersByTimeAsync(0);
  expect(await stored()).toEqual(ids(50));

  // The first run has ended.
  jest.clearAllTimers();
  answers = [{ status: 200 }];
  requests = [];
  await start().produce("b");
  await jest.advanceTimersByTimeAsync(3000);
  expect(requests.flat()).toEqual([...ids(50), "b"]);
  expect(await stored()).toEqual([]);
});

test("what is reported while the page closes is sent once, by the next run", async () => {
  const { produce, client } = start();
  void produce("a");
  client.flush();
  // The closing page still does this much, but runs no timer.
  for (let step = 0; step < 20; step++) await Promise.resolve();
  jest.clearAllTimers();
  expect(requests).toEqual([]);
  await start().produce("b");
  await jest.advanceTimersByTimeAsync(3000);
  expect(requests).toEqual([["a", "b"]]);
});

test.each(["{not json", "5", "null"])("starts afresh after a stored queue like %s", async (text) => {
  await keyValueStore.setItem(STORE_KEY, text);
  await start().produce("a");
  await jest.advanceTimersByTimeAsync(3000);
  expect(requests).toEqual([["a"]]);
  expect(await stored()).toEqual([]);
});

test("a burst gets through whole; a long outage keeps the latest", async () => {
  const { produce } = start();
  for (const id of ids(900)) void produce(id);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(requests.flat()).toEqual(ids(900));
  expect(requests).toHaveLength(18);

  answers = [{ status: 0 }];
  for (const id of ids(5000)) void produce(id);
  await jest.advanceTimersByTimeAsync(60_000);
  answers = [{ status: 200 }];
  requests = [];
  await jest.advanceTimersByTimeAsync(60_000);
  expect(requests.flat()).toHaveLength(1000);
  expect(requests.flat()).toContain("4999");
});
