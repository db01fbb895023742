/*
 * Runs the mini client with its real exporters against a replaced `fetch`, and checks what reaches
 * the collector. Each test queues replies in `answers`, drives the client, then reads the recorded
 * `requests`. Fake timers let the waits between attempts pass at once, and `bugsnag.error` is
 * replaced so that reported failures can be counted.
 */
import { bugsnag } from "@/core/crash/bugsnag";
import { OpenTelemetryExporter } from "./exporter";
import { OpenTelemetryJSONExporter } from "./OpenTelemetryJSONExporter";
import { OpenTelemetryMiniClient } from "./OpenTelemetryMiniClient";

/**
 * Replies in the order of the requests. Once the queue is empty, each further request gets a 200.
 */
const answers: Array<{ status: number; retryAfter?: string } | "offline"> = [];
const requests: Array<{ url: string; body: Record<string, never> }> = [];

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the replaced `fetch` and the tests share these two arrays.
  requests.length = 0;
  answers.length = 0;
  jest.spyOn(bugsnag, "error").mockReturnValue(undefined);
  jest.spyOn(globalThis, "fetch").mockImplementation(async (url, init) => {
    // Recorded before the answer is chosen, so requests that fail are counted as well.
    requests.push({ url: String(url), body: JSON.parse(String(init?.body)) });
    const answer = answers.shift() ?? { status: 200 };
    if (answer === "offline") throw new TypeError("Failed to fetch");
    const headers = answer.retryAfter ? { "Retry-After": answer.retryAfter } : undefined;
    return new Response("{}", { status: answer.status, headers });
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const newClient = () =>
  new OpenTelemetryMiniClient({
    exporter: new OpenTelemetryExporter(
      new OpenTelemetryJSONExporter("https://metrics.test/v1/metrics", "tovo-app"),
    ),
  });

const count = (client: OpenTelemetryMiniClient, name = "AppOpen") =>
  client.counter({ name, value: 1, attributes: { os: "ios" } });

test("adds up what was counted and timed", async () => {
  const client = newClient();
  await count(client);
  await count(client);
  // The two values end up in one histogram point: count 2, sum 20 + 70,000 = 70,020. The undefined
  // attribute must not show up in it.
  for (const value of [20, 70_000]) {
    await client.histogram({ name: "AttestationTime", value, attributes: { ok: true, none: undefined } });
  }
  await client.log({ body: "Lost", attributes: {} });
  await client.exportMetrics();
  await client.exportLogs();
  // Nothing was measured since the last export, so this must not cause a third request.
  await client.exportMetrics();

  expect(requests.map(({ url }) => url)).toEqual([
    "https://metrics.test/v1/metrics",
    "https://metrics.test/v1/logs",
  ]);
  const attributes = [{ key: "os", value: { stringValue: "ios" } }];
  expect(requests[0]?.body).toMatchObject({
    resourceMetrics: [
      {
        resource: { attributes: [{ key: "service.name", value: { stringValue: "tovo-app" } }] },
        scopeMetrics: [
          {
            metrics: [
              { name: "AppOpen", sum: { dataPoints: [{ asDouble: 2, attributes }] } },
              {
                name: "AttestationTime",
                histogram: {
                  dataPoints: [
                    {
                      count: "2",
                      sum: 70_020,
                      min: 20,
                      max: 70_000,
                      attributes: [{ key: "ok", value: { boolValue: true } }],
                    },
                  ],
                },
              },
            ],
          },
        ],
      },
    ],
  });
});

test("sends the same batch again when the collector asks for it, and new metrics after it", async () => {
  const client = newClient();
  // The first attempt is told to wait 30 seconds, the second to try again without delay, and the
  // third gets the default 200.
  answers.push({ status: 429, retryAfter: "30" }, { status: 503, retryAfter: "0" });
  await count(client);
  const first = client.exportMetrics();
  // Advancing by zero lets the pending promises run, so the first request is out before the next
  // metric is counted.
  await jest.advanceTimersByTimeAsync(0);
  await count(client, "GraphqlRetry");
  const second = client.exportMetrics();
  // One millisecond short of the 30 seconds, neither the retry nor the second export may have been
  // sent.
  await jest.advanceTimersByTimeAsync(29_999);
  expect(requests).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(2);
  await Promise.all([first, second]);

  // Three attempts for the first batch and one for the second. The third request equals the first,
  // so a retry carries the same points and times.
  expect(requests).toHaveLength(4);
  expect(requests[2]).toEqual(requests[0]);
  expect(JSON.stringify(requests[3])).toContain("GraphqlRetry");
  expect(bugsnag.error).not.toHaveBeenCalled();
});

test.each([
  ["offline" as const, "Network request failed"],
  [{ status: 500 }, "Non-200 HTTP response (500)"],
])("reports any other failure once and goes on", async (answer, message) => {
  const client = newClient();
  answers.push(answer);
  await count(client);
  await client.exportMetrics();
  // The failed batch is not kept: this second export has nothing to send, which leaves one request
  // and one report.
  await client.exportMetrics();
  expect(requests).toHaveLength(1);
  expect(bugsnag.error).toHaveBeenCalledTimes(1);
  expect(bugsnag.error).toHaveBeenCalledWith(expect.objectContaining({ message }));
});

test("a silent collector does not fill the memory", async () => {
  const client = newClient();
  // The promise below runs its callback at once, so `answer` is already the real resolver when the
  // loop starts.
  let answer = (_: Response) => {};
  // This one reply comes before the default implementation, so the held call doesn't appear in
  // `requests`.
  jest.mocked(fetch).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  for (let index = 0; index < 20_000; index++) await count(client);
  answer(new Response("{}"));
  await client.exportMetrics();
  // Of the 20,000 counts made while the collector was silent, a later request carries a sum of
  // 5000.
  expect(JSON.stringify(requests)).toContain('"asDouble":5000');
});
