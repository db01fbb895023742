import { getClientMessageAsString, serializeToJson, updateSentAtInEnvelopes } from "./envelopes";
import { ProtoRequestError, ProtoResponseError } from "./errors";
import type { HttpOptions, LogOptions, ProduceResult, Producer, ProtoEnvelope } from "./types";

export class HttpProducer implements Producer {
  static readonly TAG = "HttpProducer";

  constructor(
    private readonly url: string,
    private readonly logOptions: LogOptions,
    private readonly httpOptions: HttpOptions = {},
  ) {}

  async produce(envelopes: ProtoEnvelope[]): Promise<ProduceResult> {
    if (envelopes.length === 0) throw new ProtoRequestError("No envelopes to produce");
    const stamped = updateSentAtInEnvelopes(envelopes);
    const { timeout, headers: givenHeaders } = this.httpOptions;
    const abort = new AbortController();
    let timer: ReturnType<typeof setTimeout> | undefined;
    let status: number | undefined;
    try {
      const body = serializeToJson(stamped);
      const headers = new Headers(givenHeaders?.());
      headers.set("Content-Type", "application/json");
      if (timeout) timer = setTimeout(() => abort.abort(), timeout);
      status = 0;
      const response = await fetch(this.url, {
        method: "POST",
        headers,
        body,
        signal: abort.signal,
      });
      status = response.status;
      this.log(`Producing ${stamped.length} envelope(s)`, describe(stamped, this.logOptions));
      return this.read(response, await response.text());
    } catch (error) {
      if (error instanceof ProtoRequestError || error instanceof ProtoResponseError) throw error;
      throw new ProtoRequestError("HttpProducer produce call failed", error, status);
    } finally {
      clearTimeout(timer);
    }
  }

  flush() {}

  private read(response: Response, text: string) {
    const { status, statusText, headers, ok } = response;
    let answer: object;
    try {
      answer = JSON.parse(text);
    } catch (error) {
      throw new ProtoRequestError(`Failed to parse response body: ${text}`, error, status);
    }
    const result = { ...answer, status, statusText, requestId: headers.get("x-request-id") ?? "" };
    if (!ok) throw new ProtoResponseError(result);
    this.log("Successfully produced");
    return result;
  }

  private log(message: string, metadata?: Record<string, unknown>) {
    this.logOptions.logger({ tags: [HttpProducer.TAG], message, metadata });
  }
}

const describe = (envelopes: ProtoEnvelope[], { verbose }: LogOptions) =>
  verbose ? { envelopes } : { messages: envelopes.map(getClientMessageAsString) };
