import type { ProduceOutcome } from "./types";

/** The collector refused one event, or a request as a whole. */
export class QuilletUnableToProduceError extends Error {
  override name = "QuilletUnableToProduceError";
  constructor(readonly response: ProduceOutcome) {
    super(response.message);
  }
}

/** Whether the collector will never take the events. After any other failure they may get through later. */
export function isRefusal(error: unknown) {
  const status = error instanceof QuilletUnableToProduceError ? (error.response.status ?? 0) : 0;
  return status >= 400 && status < 500;
}

/** Some events of a batch were refused. The result has one outcome for each event, in the batch's order. */
export class QuilletBatchProduceError extends Error {
  override name = "QuilletBatchProduceError";
  constructor(readonly response: { result: ProduceOutcome[] }) {
    super("Not every event of the batch was accepted");
  }
}

/** The collector gave no verdict: it was not reached, or asked to be left alone for now. */
export class QuilletRequestError extends Error {
  override name = "QuilletRequestError";
}

export class QuilletRetriesExceededError extends Error {
  override name = "QuilletRetriesExceededError";
  constructor(error: Error) {
    super(error.message, { cause: error });
  }
}
