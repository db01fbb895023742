import { PARTNERS } from "@app/minis-platform/partners";
import { withTimeout } from "es-toolkit/promise";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { sleep } from "@/core/lib/sleep";
import type { MinisProxyFetch } from "./useMinisProxyFetch";

export interface QueueStatus {
  status: "IN_QUEUE" | "IN_PROGRESS" | "COMPLETED";
  /** How many jobs come before. */
  queue_position?: number;
  /** Where the result will be. */
  response_url?: string;
}

export interface SubscribeOptions {
  /** What the model takes. */
  input: object;
  /** The only way there is. */
  mode?: "polling";
  /** Milliseconds between two questions how far the job is. Default 500. */
  pollInterval?: number;
  /** After so many milliseconds the job is given up. Default three minutes. */
  patience?: number;
  onQueueUpdate?: (status: QueueStatus) => void;
}

interface Submission extends QueueStatus {
  request_id: string;
  status_url: string;
  response_url: string;
}

/** The service, or the server before it, has said no. */
class FalError extends Error {
  override name = "FalError";

  constructor(
    readonly status: number,
    reason: string,
  ) {
    super(`HTTP ${status}${reason && `: ${reason}`}`);
  }
}

/** With any other status a job's result is asked for, which tells what became of it. */
const WAITING: readonly (string | undefined)[] = [
  "IN_QUEUE",
  "IN_PROGRESS",
] satisfies QueueStatus["status"][];

/** As many questions in a row may stay without an answer. */
const ATTEMPTS = 5;
/** In milliseconds. A job can bring a photo along, which takes its time. */
const SUBMISSION_TIMEOUT = 60_000;

/** Has AI models work for a mini. */
export function createFalClient(send: MinisProxyFetch) {
  async function ask<Answer>(url: string, timeout: number, init?: RequestInit): Promise<Answer> {
    const headers = { Accept: "application/json", ...init?.headers };
    const response = await withTimeout(() => send(url, { ...init, headers }), timeout);
    if (!response.ok) throw new FalError(response.status, reasonIn(await response.text()));
    return response.json();
  }

  /** Jobs are limited: a question about one that gets lost, or comes too early, is put again. */
  async function askAgain<Answer>(url: string, interval: number, end: number, attempt = 1): Promise<Answer> {
    try {
      return await ask<Answer>(url, NETWORK_CONSTANTS.REQUEST_TIMEOUT_MILLIS);
    } catch (error) {
      const isFinal = error instanceof FalError && error.status < 500 && error.status !== 429;
      if (isFinal || attempt === ATTEMPTS || Date.now() > end) throw error;
      await sleep(attempt * interval);
      return askAgain(url, interval, end, attempt + 1);
    }
  }

  return {
    /** Gives a model a job and waits for its result. A refusal's text begins with its status, such as "HTTP 429". */
    async subscribe<Data = unknown>(
      model: string,
      { input, pollInterval = 500, patience = 180_000, onQueueUpdate }: SubscribeOptions,
    ): Promise<{ data: Data; requestId: string }> {
      const end = Date.now() + patience;
      const job = await ask<Partial<Submission> | null>(`${PARTNERS.fal}/${model}`, SUBMISSION_TIMEOUT, {
        method: "POST",
        headers: { "Content-Type": "application/json" },
        body: JSON.stringify(input),
      });
      if (!job?.status_url || !job.response_url) throw new Error("The AI service has not taken the job");
      for (;;) {
        const status = await askAgain<QueueStatus | null>(job.status_url, pollInterval, end);
        if (status) onQueueUpdate?.(status);
        if (!WAITING.includes(status?.status)) break;
        if (Date.now() > end) throw new Error(`${model} timed out`);
        await sleep(pollInterval);
      }
      const data = await askAgain<Data>(job.response_url, pollInterval, end);
      return { data, requestId: job.request_id ?? "" };
    },
  };
}

export type FalClient = ReturnType<typeof createFalClient>;

/** Services word it in different ways. */
function reasonIn(text: string): string {
  try {
    const { detail, error } = JSON.parse(text);
    const reason = Array.isArray(detail) ? detail[0]?.msg : (detail ?? error);
    return typeof reason === "string" ? reason : "";
  } catch {
    return "";
  }
}
