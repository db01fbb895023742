/*
 * Runs the sending half of the pipeline against a scripted fetch on fake timers, and checks how
 * many requests go out, what they carry and what is reported. Each test sets the answers first,
 * then produces events through a client from start and moves the clock. Requests and reports
 * gather in shared arrays that are emptied before each test.
 */
import { addEventListener } from "@react-native-community/netinfo";
import { recentReports } from "@/platform/crashReporter/index.web";
import { keyValueStore } from "@/platform/keyValueStore";
import { Quillet } from "./client/Quillet";
import { RetryMiddleware } from "./client/RetryMiddleware";
import { BatchEventMiddleware } from "./pipeline/BatchEventMiddleware";
import { userAgentMiddleware } from "./pipeline/middlewares";
import { ProduceErrorHandlingMiddleware } from "./pipeline/ProduceErrorHandlingMiddleware";

/**
 * One of the modules imported above registers its connection listener while loading, so the first
 * recorded call already holds it. Calling it plays a change of connection.
 */
const [[setConnection]] = jest.mocked(addEventListener).mock.calls as [Parameters<typeof addEventListener>];
const event = (name: string) => ({ schemaId: `${name}/1.0`, payload: { deviceAttestationToken: "genuine" } });

let answers: { status: number; body?: unknown }[];
const requests: { url: string; body: { events: { schemaId: string; metadata: object }[] } }[] = [];
/**
 * The last answer stays in place: with 429, 429, 200 the first two requests get 429 and every
 * later one 200.
 */
const answer = () => (answers.length > 1 ? answers.shift() : answers[0]);

beforeEach(async () => {
  jest.useFakeTimers();
  // The same name that BatchEventMiddleware gives its storage; events left by one test would
  // otherwise turn up in the next.
  await keyValueStore.removeItem("quillet.events");
  requests.length = 0;
  recentReports.length = 0;
  globalThis.fetch = jest.fn(async (url, init) => {
    requests.push({ url: String(url), body: JSON.parse(String(init?.body)) });
    const { status, body } = answer() ?? { status: 200 };
    // Status 0 plays a lost connection: fetch rejects, there is no response to judge, and the
    // failure is not a refusal.
    if (status === 0) throw new TypeError("Network request failed");
    return { ok: status < 400, status, json: async () => body } as Response;
  });
});
afterEach(() => jest.useRealTimers());

/** One run of the app. */
function start() {
  // The order matters: error handling sits inside the retry, so it sees each attempt and turns a
  // partly accepted batch into a success before the retry could send it again. The batch sits
  // outside both and gets the events back only when they give up.
  const batch = new BatchEventMiddleware();
  const client = Quillet.createHttpProducer({
    production: true,
    middleware: [
      batch,
      userAgentMiddleware("Tovo App/1"),
      new RetryMiddleware(4, 200),
      new ProduceErrorHandlingMiddleware(),
    ],
  });
  return { client, batch };
}

/** Sends the events as one batch; gives how often that took, and what was reported of it. */
async function send(...names: string[]) {
  const { client, batch } = start();
  // Nothing is awaited between these calls and the flush, so this also checks that an event is in
  // the batch as soon as produce returns.
  for (const name of names) void client.produce(event(name));
  batch.flush();
  // Ten minutes of fake time leave room for the longest row. Its ten requests need more than one
  // round of four attempts, so the batch has to start again after the retry gives up.
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  return { requests: requests.length, reports: recentReports.map(({ error }) => error.message) };
}

const refused = (status: number, message?: string) => ({ status, message });

// Each row gives the collector's answers in order, the number of requests they lead to and the
// expected reports. Outcomes of 500 for every event are no refusal, so the batch is repeated. An
// outcome of 429 inside a 200 response is one, so it is sent once, and its backpressure message
// keeps it out of the reports.
test.each([
  ["all accepted", [{ status: 200, body: { result: [refused(200), refused(200)] } }], 1, []],
  [
    "one refused: the others are not sent again",
    [{ status: 200, body: { result: [refused(200), refused(422)] } }],
    1,
    ["Quillet error while producing event 'b/1.0': status: 422"],
  ],
  ["an answer that cannot be read", [{ status: 200 }], 1, []],
  [
    "refused as a whole",
    [{ status: 400, body: { message: "bad" } }],
    1,
    [expect.stringContaining("400: (bad)")],
  ],
  ["too large", [{ status: 413 }], 1, [expect.stringContaining("413: ()")]],
  ["too many requests, then accepted", [{ status: 429 }, { status: 429 }, { status: 200 }], 3, []],
  ["offline, then accepted", [{ status: 0 }, { status: 200 }], 2, []],
  ["down for minutes", [...Array(9).fill({ status: 503 }), { status: 200 }], 10, []],
  [
    "every event failed for now, then accepted",
    [{ status: 200, body: { result: [refused(500), refused(500)] } }, { status: 200 }],
    2,
    [],
  ],
  ["under pressure", [{ status: 200, body: { result: [refused(429, "Backpressure applied")] } }], 1, []],
])("%s", async (_name, given, times, reports) => {
  answers = given;
  expect(await send("a", "b")).toEqual({ requests: times, reports });
  expect(JSON.stringify(recentReports)).not.toContain("genuine");
});

test("events of a batch keep their order and carry who sent them, and when", async () => {
  answers = [{ status: 200 }];
  await send("a", "b");
  expect(requests[0]?.url).toMatch(/\/unstable\/produce_batch$/);
  expect(requests[0]?.body.events).toMatchObject(
    ["a", "b"].map((name) => ({
      schemaId: `${name}/1.0`,
      payload: { deviceAttestationToken: "genuine" },
      metadata: {
        userAgent: "Tovo App/1",
        eventCreatedAtMs: expect.any(Number),
        clientMessageId: expect.stringMatching(/^[0-9a-f-]{36}$/),
      },
    })),
  );
});

test("what an outage holds up goes out with the connection, or with the next run, but for secrets", async () => {
  answers = [{ status: 0 }];
  const { client, batch } = start();
  void client.produce({ schemaId: "page_load/1.0", payload: {} });
  void client.produce(event("device_attestation_challenge"));
  await jest.advanceTimersByTimeAsync(10_000);
  const sent = () => requests.map(({ body }) => body.events.map(({ schemaId }) => schemaId.split("/")[0]));
  // Forgets the requests made while offline, so the first entry below is the first attempt after
  // the connection came back.
  requests.length = 0;
  answers = [{ status: 0 }, { status: 200 }];
  setConnection({ isConnected: true, type: "wifi", details: null } as never);
  await jest.advanceTimersByTimeAsync(3000);
  batch.flush();
  // Moves the clock by nothing, but lets the promises that are already under way settle.
  await jest.advanceTimersByTimeAsync(0);
  expect(sent()[0]).toEqual(["page_load", "device_attestation_challenge"]);

  // The app is stopped before the answer.
  jest.clearAllTimers();
  requests.length = 0;
  // The new run has a batch of its own, so page_load can only come from storage. The other event
  // is missing because its payload has a deviceAttestationToken, one of the fields that keep an
  // event from being stored.
  void start().client.produce({ schemaId: "opened/1.0", payload: {} });
  await jest.advanceTimersByTimeAsync(3000);
  expect(sent()).toEqual([["page_load", "opened"]]);
});

test("the token that proves a genuine device stays out of reports", async () => {
  answers = [{ status: 200, body: { result: [refused(400, "no")] } }];
  await send("a");
  expect(JSON.stringify(recentReports[0]?.metadata)).toContain("[REDACTED]");
  expect(JSON.stringify(recentReports)).not.toContain("genuine");

  // A single attempt fails, so the final error quotes the event. The s flag lets the pattern run
  // across the line break between the list of attempts and that quote.
  const failing = new RetryMiddleware(1, 0).do(event("a"), () => Promise.reject(new Error("down")));
  // The expectation is attached before the timers run, so the rejection finds a handler. Awaiting
  // it here would hang, because the retry waits on a fake timer.
  const checked = expect(failing).rejects.toThrow(/Retry count:1 .*\[REDACTED\]/s);
  await jest.runAllTimersAsync();
  await checked;
});
