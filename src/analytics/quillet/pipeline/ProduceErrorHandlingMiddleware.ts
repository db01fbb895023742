import { bugsnag } from "@/core/crash/bugsnag";
import { QuilletBatchProduceError, QuilletUnableToProduceError } from "../client/errors";
import {
  isCompositeQuilletEvent,
  type Middleware,
  type Next,
  type ProduceOutcome,
  type QuilletBatch,
  type QuilletMessage,
} from "../client/types";
import { logProductionError } from "./logProductionError";

/**
 * Reports what the collector refuses. A batch of which it took anything counts as sent, because sending it
 * again would send the accepted events twice.
 */
export class ProduceErrorHandlingMiddleware implements Middleware {
  async do(value: QuilletMessage, next: Next) {
    try {
      return await next(value);
    } catch (error) {
      if (error instanceof QuilletBatchProduceError) {
        return lastAccepted(value as QuilletBatch, error.response.result);
      }
      if (error instanceof QuilletUnableToProduceError && error.response.status === 400) {
        const { status, message } = error.response;
        if (isCompositeQuilletEvent(value)) logProductionError(value, error.response);
        else
          bugsnag.error(
            new Error(`Quillet error while producing events batch: ${status}: (${message ?? ""})`),
          );
      }
      throw error;
    }
  }
}

function lastAccepted({ events }: QuilletBatch, outcomes: ProduceOutcome[]) {
  let accepted: ProduceOutcome | undefined;
  for (const [position, outcome] of outcomes.entries()) {
    const event = events[position];
    if (outcome.status === 200) accepted = outcome;
    else if (event) logProductionError(event, outcome);
  }
  if (accepted) return accepted;
  throw new QuilletUnableToProduceError(outcomes[0] ?? {});
}
