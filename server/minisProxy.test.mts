/*
 * Starts one server for the whole file and sends requests through its `/minis/proxy` as a mini
 * would: the partner's address and the mini's handle travel in headers, beside a guest's token.
 * The tests share that server and that token, so what one leaves behind, such as used-up requests,
 * is there for the next. The last group needs no server and checks `fitsSchema` by itself.
 */
import assert from "node:assert/strict";
import { mock, test } from "node:test";
import { PARTNERS } from "@app/minis-platform/partners";
import { fitsSchema } from "./minis/fitsSchema.mts";
import { runServer } from "./testing.mts";

const MODEL = `${PARTNERS.fal}/fal-ai/birefnet/v2`;
const photo = `data:image/png;base64,${Buffer.from("photo").toString("base64")}`;

const server = await runServer();
const token = await server.signInAsGuest();

/** Asks a partner as the mini on a stage does. */
const ask = (target: string, input?: object, headers?: Record<string, string>) =>
  fetch(`${server.url}/minis/proxy`, {
    method: input ? "POST" : "GET",
    headers: {
      authorization: `Bearer ${token}`,
      "x-tovo-mini-handle": "sample",
      "x-tovo-minis-target-url": target,
      ...headers,
    },
    body: input && JSON.stringify(input),
  });

test("a photo loses its background after a while", async () => {
  // Only `Date` is faked. A job's age is reckoned from `Date.now()`, so a tick makes it older at
  // once, while the requests themselves run as usual.
  mock.timers.enable({ apis: ["Date"], now: Date.now() });
  // The three ways to name a photo: its data, a picture under a local address, and one on a
  // foreign host, which is the one that has to fail below.
  const photos = [photo, "http://localhost:4000/cdn/sunrise.jpg", "https://elsewhere.example/me.jpg"];
  const jobs = await Promise.all(photos.map(async (image_url) => (await ask(MODEL, { image_url })).json()));
  const states = [];
  // The waits add up to ages of 0, 1500 and 3000 ms. A job leaves the queue at 1000 and is done at
  // exactly 3000, so each look finds another state.
  for (const wait of [0, 1500, 1500]) {
    mock.timers.tick(wait);
    states.push((await (await ask(jobs[0].status_url)).json()).status);
  }
  assert.deepEqual(states, ["IN_QUEUE", "IN_PROGRESS", "COMPLETED"]);

  // Must come after the last tick: a result asked for before 3000 ms is answered with 400. The
  // failed job tells its 422 only here, as its POST was answered like the others.
  const results = await Promise.all(jobs.map(({ response_url }) => ask(response_url)));
  mock.timers.reset();
  assert.deepEqual(
    results.map(({ status }) => status),
    [200, 200, 422],
  );
  const { image } = await (results[0] as Response).json();
  // Only the path of the picture's address is used, and the test's own server put before it.
  const picture = await fetch(new URL(new URL(image.url).pathname, server.url));
  assert.equal(picture.headers.get("access-control-allow-origin"), "*");
  assert.ok((await picture.text()).includes(photo));
});

test("only what a mini's manifest allows gets through, and no more of it", async () => {
  const input = { image_url: photo };
  // The order matters, as the statuses below are compared by place: an unknown token, a handle
  // that is a path, a model outside the manifest, a target that is no address, and a failure
  // ordered by header.
  const refused = [
    await ask(MODEL, input, { authorization: "Bearer old" }),
    await ask(MODEL, input, { "x-tovo-mini-handle": "../standalone" }),
    await ask(`${PARTNERS.fal}/fal-ai/any-llm`, input),
    await ask("nowhere"),
    await ask(MODEL, input, { "x-tovo-test": JSON.stringify({ paths: { "/fal/*": { status: 503 } } }) }),
  ];
  assert.deepEqual(
    refused.map(({ status }) => status),
    [401, 403, 403, 400, 503],
  );

  // Of 110 requests 10 to 29 must be refused, so 81 to 100 get through. The range leaves room for
  // requests that already counted before these. Whether job 0 exists doesn't matter, only 429 is
  // counted.
  const answers = await Promise.all(Array.from({ length: 110 }, () => ask(`${MODEL}/requests/0`)));
  const tooMany = answers.filter(({ status }) => status === 429);
  assert.ok(tooMany.length >= 10 && tooMany.length < 30);
  assert.ok(Number(tooMany[0]?.headers.get("retry-after")) > 0);
});

test("an e-mail list takes an address once, and nothing else", async () => {
  const target = `${PARTNERS.klaviyo}/api/profile-subscription-bulk-create-jobs`;
  const subscribe = async (...emails: string[]) => {
    const profiles = { data: emails.map((email) => ({ type: "profile", attributes: { email } })) };
    const relationships = { list: { data: { type: "list", id: "abc123" } } };
    const headers = { "x-tovo-mini-handle": "aurenze-velvique-quiz-mini" };
    return (await ask(target, { data: { attributes: { profiles }, relationships } }, headers)).status;
  };
  const address = "ada@mail.example";
  // The calls run one after the other. The second is accepted too, though it adds nothing, and the
  // one without profiles is refused.
  assert.deepEqual([await subscribe(address), await subscribe(address), await subscribe()], [202, 202, 400]);
  const { emailLists } = await (await fetch(`${server.url}/control`)).json();
  assert.deepEqual(emailLists, { abc123: [address] });
});

const schema = {
  type: "object",
  properties: {
    model: { type: "string", const: "Portrait" },
    tags: { type: "array", items: { type: "string" } },
  },
  required: ["model"],
  additionalProperties: false,
};

for (const [value, fits] of [
  [{ model: "Portrait", tags: ["a"] }, true],
  [{ model: "Other" }, false],
  [{ tags: [] }, false],
  [{ model: "Portrait", tags: [1] }, false],
  [{ model: "Portrait", more: 1 }, false],
  [[], false],
] as const) {
  test(`${JSON.stringify(value)} ${fits ? "fits" : "doesn't fit"} the schema`, () => {
    assert.equal(fitsSchema(value, schema), fits);
  });
}
