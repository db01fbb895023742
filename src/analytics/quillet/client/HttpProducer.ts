import { QuilletBatchProduceError, QuilletRequestError, QuilletUnableToProduceError } from "./errors";
import type { ProduceOutcome, Producer, QuilletBatch, QuilletEvent, QuilletMessage } from "./types";

export const PRODUCE_ENDPOINT = "/v1/produce";
export const PRODUCE_BATCH_ENDPOINT = "/unstable/produce_batch";

// Browsers end a request with its page, unless it asks to outlive it. All that ask share 64 KB.
const MAX_KEPT_ALIVE_BYTES = 60_000;

/** Timeout and rate limit: the events are fine, the moment is not. */
const isPassing = (status: number) => status === 408 || status === 429;

export class HttpProducer implements Producer {
  private keptAliveBytes = 0;

  constructor(
    private readonly domain: string,
    private readonly options: RequestInit = {},
  ) {}

  static withEndpoint(endpoint: string) {
    return new HttpProducer(endpoint);
  }

  async produce(event: QuilletEvent) {
    const { status, answer } = await this.post(PRODUCE_ENDPOINT, event);
    const outcome = { status, ...(answer as ProduceOutcome) };
    if (outcome.status !== 200) throw new QuilletUnableToProduceError(outcome);
    return outcome;
  }

  async produceBatch(batch: QuilletBatch) {
    const { status, answer } = await this.post(PRODUCE_BATCH_ENDPOINT, batch);
    const { result, message } = answer as { result?: ProduceOutcome[]; message?: string };
    if (result?.some((outcome) => outcome.status !== 200)) throw new QuilletBatchProduceError({ result });
    if (status !== 200) throw new QuilletUnableToProduceError({ status, message });
    return { status, message };
  }

  private async post(path: string, value: QuilletMessage) {
    const body = JSON.stringify(value);
    const bytes = new TextEncoder().encode(body).length;
    const keepalive = this.keptAliveBytes + bytes < MAX_KEPT_ALIVE_BYTES;
    const keptAliveBytes = keepalive ? bytes : 0;
    this.keptAliveBytes += keptAliveBytes;
    const response = await fetch(this.domain + path, {
      method: "POST",
      body,
      keepalive,
      ...this.options,
      headers: { "Content-Type": "application/json", ...this.options.headers },
    }).finally(() => {
      this.keptAliveBytes -= keptAliveBytes;
    });
    if (isPassing(response.status))
      throw new QuilletRequestError(`The collector answered ${response.status}`);
    // An accepted event whose answer cannot be read must not be sent twice.
    const answer: unknown = await response.json().catch(() => undefined);
    return { status: response.ok ? 200 : response.status, answer: answer ?? {} };
  }
}
