// The service that runs AI models, as jobs in a queue. Nothing here is intelligent: each model has its stand-in.
import { randomUUID } from "node:crypto";
import { cutOut } from "../cutOut.mts";
import type { Call, Routes } from "../routes.mts";
import { runState } from "../state.mts";

type Input = Record<string, unknown>;

/** What a model makes of its input. What it throws is the reason why the job has failed. */
const models: Record<string, (input: Input, call: Call) => unknown> = {
  "fal-ai/birefnet/v2": async ({ image_url }, call) => ({ image: await cutOut(image_url, call) }),
  "fal-ai/bria/background/remove": async ({ image_url }, call) => ({ image: await cutOut(image_url, call) }),
};

/** In milliseconds. */
const QUEUED = 1000;
const DONE = 3000;

type Job = { began: number; output?: unknown; fault?: string };
const jobs = runState("aiJobs", () => new Map<string, Job>());

const routes: Routes = {
  "POST /fal/*": async (call) => {
    const model = Object.hasOwn(models, call.rest) ? models[call.rest] : undefined;
    if (!model) return Response.json({ detail: `There is no model ${call.rest}.` }, { status: 404 });
    const job: Job = { began: Date.now() };
    try {
      job.output = await model((await call.request.json()) as Input, call);
    } catch (error) {
      job.fault = (error as Error).message;
    }
    const id = randomUUID();
    jobs().set(id, job);
    // Models of one family share their queue.
    const family = call.rest.split("/", 2).join("/");
    return Response.json(statusOf(job, new URL(`/fal/${family}/requests/${id}`, call.url).href));
  },

  "GET /fal/*": ({ rest, url }) => {
    const [, id = "", isStatus] = /\/requests\/([^/]+)(\/status)?$/.exec(rest) ?? [];
    const job = jobs().get(id);
    if (!job) return Response.json({ detail: "There is no such job." }, { status: 404 });
    if (isStatus)
      return Response.json(statusOf(job, new URL(url.pathname.replace(/\/status$/, ""), url).href));
    if (Date.now() < job.began + DONE) {
      return Response.json({ detail: "The job is still running." }, { status: 400 });
    }
    if (job.fault) return Response.json({ detail: [{ msg: job.fault }] }, { status: 422 });
    return Response.json(job.output);
  },
};
export default routes;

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
