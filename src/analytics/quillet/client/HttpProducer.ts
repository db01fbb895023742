/*
 * Posts an event or a batch as JSON and turns the collector's answer into an outcome or into an
 * error class that tells callers whether trying again makes sense. The shared post method throws
 * for passing statuses and hands back the others with the parsed answer, which produce and
 * produceBatch then judge. A failed connection rejects with fetch's own error.
 */
import { QuilletBatchProduceError, QuilletRequestError, QuilletUnableToProduceError } from "./errors";
import type { ProduceOutcome, Producer, QuilletBatch, QuilletEvent, QuilletMessage } from "./types";

export const PRODUCE_ENDPOINT = "/v1/produce";
export const PRODUCE_BATCH_ENDPOINT = "/unstable/produce_batch";

/** Timeout and rate limit: the events are fine, the moment is not. */
const isPassing = (status: number) => status === 408 || status === 429;

export class HttpProducer implements Producer {
  constructor(
    private readonly domain: string,
    private readonly options: RequestInit = {},
  ) {}

  static withEndpoint(endpoint: string) {
    return new HttpProducer(endpoint);
  }

  async produce(event: QuilletEvent) {
    const { status, answer } = await this.post(PRODUCE_ENDPOINT, event);
    // A status in the answer wins over the HTTP one: a 200 response whose body says 422 is a
    // refusal.
    const outcome = { status, ...(answer as ProduceOutcome) };
    if (outcome.status !== 200) throw new QuilletUnableToProduceError(outcome);
    return outcome;
  }

  async produceBatch(batch: QuilletBatch) {
    const { status, answer } = await this.post(PRODUCE_BATCH_ENDPOINT, batch);
    const { result, message } = answer as { result?: ProduceOutcome[]; message?: string };
    // The outcomes are judged before the HTTP status, so that a partly refused batch keeps its
    // verdict on each event. A missing or empty list leaves the decision to the HTTP status.
    if (Array.isArray(result) && result.some((outcome) => outcome.status !== 200)) {
      throw new QuilletBatchProduceError({ result });
    }
    if (status !== 200) throw new QuilletUnableToProduceError({ status, message });
    return { status, message };
  }

  private async post(path: string, value: QuilletMessage) {
    // Headers are merged on their own, since the spread of the options would otherwise drop the
    // content type. They must be a plain object: a Headers instance spreads to nothing.
    const response = await fetch(this.domain + path, {
      method: "POST",
      body: toJson(value),
      ...this.options,
      headers: { "Content-Type": "application/json", ...this.options.headers },
    });
    if (isPassing(response.status))
      throw new QuilletRequestError(`The collector answered ${response.status}`);
    // An accepted event whose answer cannot be read must not be sent twice.
    const answer: unknown = await response.json().catch(() => undefined);
    // Every 2xx status becomes 200, so callers compare with one number. The empty object lets them
    // destructure an unreadable answer.
    return { status: response.ok ? 200 : response.status, answer: answer ?? {} };
  }
}

function toJson(value: QuilletMessage) {
  try {
    return JSON.stringify(value);
  } catch (error) {
    // No later attempt would fare better.
    throw new QuilletUnableToProduceError({ status: 400, message: String(error) });
  }
}
