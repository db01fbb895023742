import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { renderMini } from "@/testing/renderMini";
import type { FalClient } from "./createFalClient";
import { useFalAi } from "./useFalAi";
import { useMinisProxyFetch } from "./useMinisProxyFetch";

jest.mock("@/core/lib/sleep", () => ({ sleep: jest.fn(async () => undefined) }));

let hooks: { send: ReturnType<typeof useMinisProxyFetch>["minisProxyFetch"]; fal: FalClient };

/** Opens a mini with a server that gives these answers, one a request. */
async function openMini(answers: unknown[], handle = "prismora") {
  const rest = [...answers];
  const answer = () => rest.shift();
  function Caller() {
    hooks = { send: useMinisProxyFetch().minisProxyFetch, fal: useFalAi() };
    return null;
  }
  const session = {
    initialApiKeys: { accessToken: "mine", refreshToken: "" },
    onRefreshAccessToken: async () => ({ ok: false, error: { message: "" } }) as const,
    onSignOut: async () => ({ ok: true, data: null }) as const,
  };
  const { requests } = await renderMini(<Caller />, { handle, session, network: { "/minis/proxy": answer } });
  return requests;
}

test("a partner gets only the headers that the server doesn't set, and answers what it likes", async () => {
  const requests = await openMini([new Response("No", { status: 403 })]);
  const headers = { Accept: "text/plain", "content-type": "a/b", Authorization: "theirs", "X-Own": "1" };
  const response = await hooks.send("https://partner.example/a?b=c%20d", {
    method: "PUT",
    body: "{}",
    headers,
  });
  expect(response.status).toBe(403);
  expect(requests.map(({ url }) => url)).toEqual([NETWORK_CONSTANTS.TOVO_SERVER.MINIS_PROXY]);
  expect(Object.fromEntries(requests[0]?.headers ?? [])).toEqual({
    accept: "text/plain",
    authorization: "Bearer mine",
    "x-tovo-mini-handle": "prismora",
    "x-tovo-minis-target-url": "https://partner.example/a?b=c%20d",
  });
  await expect(hooks.send(new URL("https://partner.example") as never)).rejects.toThrow("string input");
});

const job = {
  request_id: "7",
  status: "IN_QUEUE",
  status_url: "https://fal/7/status",
  response_url: "https://fal/7",
};
const completed = { status: "COMPLETED" };
const refusal = (status: number, detail?: unknown) => Response.json({ detail }, { status });

test("a job is followed to its end, though answers get lost, under its own mini's name", async () => {
  const requests = await openMini([
    job,
    new TypeError("Network request failed"),
    refusal(429),
    { status: "IN_PROGRESS" },
    completed,
    refusal(502),
    { output: "Hello" },
  ]);
  const { fal } = hooks;
  const onQueueUpdate = jest.fn();
  const running = fal.subscribe("fal-ai/any-llm", {
    input: { prompt: "Hi" },
    mode: "polling",
    onQueueUpdate,
  });
  expect(await running).toEqual({ requestId: "7", data: { output: "Hello" } });
  expect(onQueueUpdate.mock.calls).toEqual([[{ status: "IN_PROGRESS" }], [completed]]);
  const targets = requests.map(({ headers }) => headers.get("x-tovo-minis-target-url"));
  expect(new Set(targets.slice(1))).toEqual(new Set([job.status_url, job.response_url]));
  expect(requests[0]?.sent).toEqual({ prompt: "Hi" });

  const others = await openMini([job, completed, {}], "glimmet");
  await fal.subscribe("fal-ai/any-llm", { input: {} });
  expect(others.map(({ headers }) => headers.get("x-tovo-mini-handle"))).toEqual(Array(3).fill("prismora"));
});

test.each([
  ["HTTP 429: Too many", [refusal(429, "Too many")]],
  ["HTTP 422: No person detected", [job, completed, refusal(422, [{ msg: "No person detected" }])]],
  ["Network request failed", [new TypeError("Network request failed")]],
  ["HTTP 503", [job, ...Array(5).fill(refusal(503))]],
  ["has not taken the job", [{ hello: 1 }]],
  ["HTTP 400", [job, { hello: 1 }, refusal(400)]],
])("a job fails with: %s", async (message, answers) => {
  const requests = await openMini(answers);
  await expect(hooks.fal.subscribe("fal-ai/any-llm", { input: {} })).rejects.toThrow(message);
  expect(requests).toHaveLength(answers.length);
});

test("who gets no answer isn't kept waiting", async () => {
  const never = new Promise(() => undefined);
  const requests = await openMini([never, job, never, never]);
  jest.useFakeTimers();
  const run = () => {
    const running = hooks.fal.subscribe("fal-ai/any-llm", { input: {}, patience: 15_000 });
    return Promise.all([expect(running).rejects.toThrow("timed out"), jest.advanceTimersByTimeAsync(60_000)]);
  };
  await run();
  await run();
  jest.useRealTimers();
  expect(requests).toHaveLength(4);
});
