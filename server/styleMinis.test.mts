import assert from "node:assert/strict";
import { mock, test } from "node:test";
import { PARTNERS } from "@app/minis-platform/partners";
import { extractSearchQueries } from "../minis/standalone/search-image/analysis/readAnswer.ts";
import { products } from "./samples/catalogue.mts";
import { skinAnalyses } from "./samples/skinAnalyses.mts";
import { runServer } from "./testing.mts";

const server = await runServer();
const token = await server.signInAsGuest();

const post = (path: string, body: object, headers?: Record<string, string>) =>
  fetch(server.url + path, {
    method: "POST",
    headers: { "content-type": "application/json", ...headers },
    body: JSON.stringify(body),
  });

/** Has a model work for a mini. */
async function run(mini: string, model: string, input: object) {
  const headers = (target: string) => ({
    authorization: `Bearer ${token}`,
    "x-tovo-mini-handle": mini,
    "x-tovo-minis-target-url": target,
  });
  const job = await post("/minis/proxy", input, headers(`${PARTNERS.fal}/${model}`));
  if (!job.ok) return { status: job.status };
  const { response_url } = await job.json();
  mock.timers.enable({ apis: ["Date"], now: Date.now() + 5000 });
  const result = await fetch(`${server.url}/minis/proxy`, { headers: headers(response_url) });
  mock.timers.reset();
  return { status: result.status, data: await result.json() };
}

const photo = (text: string) => `data:image/jpeg;base64,${Buffer.from(text).toString("base64")}`;
const look = {
  model: "google/gemini-2.0-flash-001",
  system_prompt: "What skin is that?",
  prompt: "Analyze the image and provide your insights.",
};

test("a photo always gets the same analysis, as text in a fence", async () => {
  const outputs = [];
  for (const name of ["a", "a"]) {
    const { data } = await run("glimmet", "fal-ai/any-llm/vision", { ...look, image_url: photo(name) });
    outputs.push(data.output);
  }
  assert.equal(outputs[0], outputs[1]);
  const [, json = ""] = /^```json\n(.*)\n```$/s.exec(outputs[0]) ?? [];
  assert.ok(skinAnalyses.some(({ skinType }) => skinType === JSON.parse(json).skinType));
});

test("a product's review is written and spoken", async () => {
  const prompt = "Two friends talk about this.\nTitle: Paper Lantern\nPrice: $34";
  const script = await run("voxiban", "fal-ai/any-llm", { prompt, model: "openai/gpt-4o-mini" });
  const lines = script.data.output.split("\n");
  assert.equal(lines.length, 4);
  assert.match(lines[0], /Paper Lantern/);

  const speech = await run("voxiban", "fal-ai/playai/tts/v3", { input: lines[0], voice: "Ava" });
  const { url, duration } = speech.data.audio;
  const file = await fetch(new URL(new URL(url).pathname, server.url), { headers: { range: "bytes=0-43" } });
  assert.equal(file.status, 206);
  const header = Buffer.from(await file.arrayBuffer());
  assert.equal(header.toString("latin1", 0, 4), "RIFF");
  // Its own length is the one that it was said to have.
  assert.ok(Math.abs(header.readUInt32LE(40) / header.readUInt32LE(28) - duration) < 0.01);
});

test("a photo always gets the same six searches, which find products, and an outline", async () => {
  const input = { prompt: "What is it?", image_url: photo("shoe") };
  const [first, second] = [
    await run("search-image", "fal-ai/sa2va/8b/image", input),
    await run("search-image", "fal-ai/sa2va/8b/image", input),
  ];
  assert.equal(first.data.output, second.data.output);
  const searches = extractSearchQueries(first.data.output);
  assert.equal(searches.length, 6);
  for (const search of searches) {
    assert.ok(
      products.some(({ title }) => title.endsWith(search)),
      search,
    );
  }
  const mask = await fetch(new URL(new URL(first.data.masks[0].url).pathname, server.url));
  assert.equal(mask.headers.get("content-type"), "image/png");
});

test("a face is on the product's picture after two questions for it", async () => {
  const path = "/torvick/api/corvane/virtualTryOn/polling";
  const begin = async (corvaneId: string) =>
    post(`${path}/faceGenerateViaLink`, { corvaneId, facePhotoUrl: `${server.url}/torvick/avatars/amara` });
  assert.equal((await begin("gid://corvane/Product/1")).status, 404);

  const { generationId } = await (await begin("gid://corvane/Product/100104")).json();
  const states = [];
  for (let i = 0; i < 3; i++) {
    states.push(await (await fetch(`${server.url}${path}/result?generationId=${generationId}`)).json());
  }
  assert.deepEqual(
    states.map(({ status }) => status),
    ["processing", "processing", "done"],
  );
  assert.match(await (await fetch(states[2].imageUrl)).text(), /data:image\/svg.*data:image\/webp/s);
});

test("each mini's manifest lets through what it asks models for, and nothing else", async () => {
  const cutOut = { image_url: photo("me") };
  const portrait = {
    ...cutOut,
    model: "Portrait",
    output_format: "webp",
    operating_resolution: "1024x1024",
  };
  const answers = [
    await run("prismora", "fal-ai/birefnet/v2", cutOut),
    await run("wardly", "fal-ai/birefnet/v2", cutOut),
    await run("glimmet", "fal-ai/birefnet/v2", portrait),
    await run("voxiban", "fal-ai/bria/background/remove", cutOut),
    await run("glimmet", "fal-ai/birefnet/v2", cutOut),
    await run("voxiban", "fal-ai/any-llm", { prompt: "Hi", model: "another" }),
    await run("tunelot", "fal-ai/any-llm", { prompt: "Hi", model: "openai/gpt-4o-mini" }),
  ];
  assert.deepEqual(
    answers.map(({ status }) => status),
    [200, 200, 200, 200, 403, 403, 403],
  );
});

test("a photo's palette takes a while, and products come in its colours", async () => {
  const messages = [];
  let palette: { variation: string; season: string } | undefined;
  while (!palette) {
    const answer = await post("/minis/color_analyst/generate_palette", { resource_urls: ["photo"] });
    const { message, recommended_season_palette } = await answer.json();
    messages.push(message);
    palette = recommended_season_palette;
  }
  assert.equal(messages.filter((message) => message === "Still generating the palette").length, 2);
  const id = `${palette.variation}-${palette.season}`;
  const { products } = await (
    await fetch(`${server.url}/minis/color_analyst/palette_products?palette=${id}`)
  ).json();
  assert.equal(products.length, 10);
});

test("the music service tells of whoever has signed in", async () => {
  const redirect_uri = `${server.url}/mini/tunelot`;
  const signIn = async (as: string, uri = redirect_uri) => {
    const query = new URLSearchParams({ redirect_uri: uri, state: "s1", as });
    const answer = await fetch(`${server.url}/spotify/authorize/complete?${query}`, { redirect: "manual" });
    return answer.headers.get("location") ?? "";
  };
  assert.equal(await signIn("denied"), `${redirect_uri}?error=access_denied&state=s1`);
  assert.equal(await signIn("listener", "https://elsewhere.example/"), "");

  const counts = [];
  for (const as of ["listener", "newcomer", "ended"]) {
    const { access_token, state } = Object.fromEntries(
      new URLSearchParams(new URL(await signIn(as)).hash.slice(1)),
    );
    assert.equal(state, "s1");
    const headers = { authorization: `Bearer ${access_token}` };
    const answer = await fetch(`${server.url}/spotify/v1/me/top/artists?limit=5`, { headers });
    counts.push(answer.ok ? (await answer.json()).items.length : answer.status);
  }
  assert.deepEqual(counts, [5, 0, 401]);
});
