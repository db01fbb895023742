// The service that runs AI models, as jobs in a queue. Nothing here is intelligent: each model has its stand-in.
import { randomUUID } from "node:crypto";
import { cutOut } from "../cutOut.mts";
import { lookAtPhoto } from "../photoSearches.mts";
import type { Call, Routes } from "../routes.mts";
import { pick } from "../samples/seeded.mts";
import { skinAnalyses } from "../samples/skinAnalyses.mts";
import { speak } from "../speech.mts";
import { runState } from "../state.mts";

type Input = Record<string, unknown>;

/** What a model makes of its input. What it throws is the reason why the job has failed. */
const models: Record<string, (input: Input, call: Call) => unknown> = {
  "fal-ai/any-llm": ({ prompt }) => ({ output: reviewOf(String(prompt)) }),
  "fal-ai/any-llm/vision": ({ image_url }) => ({
    output: `\`\`\`json\n${JSON.stringify(pick(skinAnalyses, String(image_url)), null, 2)}\n\`\`\``,
  }),
  "fal-ai/birefnet/v2": async ({ image_url }, call) => ({ image: await cutOut(image_url, call) }),
  "fal-ai/bria/background/remove": async ({ image_url }, call) => ({ image: await cutOut(image_url, call) }),
  "fal-ai/playai/tts/v3": ({ input, voice }, call) => ({ audio: speak(String(input), String(voice), call) }),
  "fal-ai/sa2va/8b/image": ({ image_url }, call) => lookAtPhoto(image_url, call),
};

/** Two people talk about a product, a line each in turn. The prompt has its data in lines such as "Title: A lamp". */
function reviewOf(prompt: string) {
  // Finds a line by its label in any case, also behind signs such as a dash: "- Price: $20" gives
  // "$20". A label with nothing after it counts as missing, so the talk takes its other sentence.
  const find = (name: string) => new RegExp(`^\\W*${name}: *(\\S.*)$`, "im").exec(prompt)?.[1];
  const title = find("title") ?? "this one";
  const [store, price, rating] = [find("store"), find("price"), find("rating")];
  return [
    `Today we have ${title} for you${store ? `, from ${store}` : ""}.`,
    rating
      ? `Shoppers give it ${rating}, and I can see why.`
      : "Nobody has rated it yet, so we are the first.",
    price ? `It costs ${price}. Is it worth that?` : "Nobody has told us what it costs.",
    `If you have looked at ${title} twice already, that is your answer.`,
  ].join("\n");
}

/** In milliseconds. */
const QUEUED = 1000;
/**
 * Counted from the job's beginning, not from the end of the queue: a job is in progress for 2000
 * ms.
 */
const DONE = 3000;

/**
 * Has either an output or a fault, set before the job is stored. Its state isn't kept but follows
 * from `began`.
 */
type Job = { began: number; output?: unknown; fault?: string };
const jobs = runState("aiJobs", () => new Map<string, Job>());

const routes: Routes = {
  "POST /fal/*": async (call) => {
    // `hasOwn` keeps names that every object inherits, such as "constructor", from passing as
    // models.
    const model = Object.hasOwn(models, call.rest) ? models[call.rest] : undefined;
    if (!model) return Response.json({ detail: `There is no model ${call.rest}.` }, { status: 404 });
    // Taken before the model runs, so the time that it really needs counts towards the job's age.
    const job: Job = { began: Date.now() };
    // A failure doesn't fail this request. It is kept with the job and told when the result is
    // asked for, and that goes for a body that isn't JSON too.
    try {
      job.output = await model((await call.request.json()) as Input, call);
    } catch (error) {
      job.fault = (error as Error).message;
    }
    const id = randomUUID();
    jobs().set(id, job);
    // Models of one family share their queue.
    const family = call.rest.split("/", 2).join("/");
    // "fal-ai/any-llm/vision" gets an address under "fal-ai/any-llm". Jobs are found by id alone,
    // so the shorter path does no harm.
    return Response.json(statusOf(job, new URL(`/fal/${family}/requests/${id}`, call.url).href));
  },

  "GET /fal/*": ({ rest, url }) => {
    // From "fal-ai/birefnet/requests/7/status" it takes the id "7" and the ending. A path of
    // another form leaves the id empty, which no job has, and ends in 404.
    const [, id = "", isStatus] = /\/requests\/([^/]+)(\/status)?$/.exec(rest) ?? [];
    const job = jobs().get(id);
    if (!job) return Response.json({ detail: "There is no such job." }, { status: 404 });
    // Comes before the checks of time and fault: the status can be asked for at any age, and a
    // failed job is "COMPLETED" as well.
    if (isStatus)
      return Response.json(statusOf(job, new URL(url.pathname.replace(/\/status$/, ""), url).href));
    // The output is there already, but is held back until the status says that the job is done.
    if (Date.now() < job.began + DONE) {
      return Response.json({ detail: "The job is still running." }, { status: 400 });
    }
    if (job.fault) return Response.json({ detail: [{ msg: job.fault }] }, { status: 422 });
    return Response.json(job.output);
  },
};
export default routes;

/**
 * `address` must be the job's own, without "/status", since the id is read from behind its last
 * slash. At 999 ms a job is queued, at 1000 in progress, at 3000 completed.
 */
function statusOf({ began }: Job, address: string) {
  const age = Date.now() - began;
  return {
    status: age < QUEUED ? "IN_QUEUE" : age < DONE ? "IN_PROGRESS" : "COMPLETED",
    ...(age < QUEUED && { queue_position: 0 }),
    request_id: address.slice(address.lastIndexOf("/") + 1),
    response_url: address,
    status_url: `${address}/status`,
  };
}
