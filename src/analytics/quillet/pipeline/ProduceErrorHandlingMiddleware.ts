import { bugsnag } from "@/core/crash/bugsnag";
import { isRefusal, QuilletBatchProduceError, QuilletUnableToProduceError } from "../client/errors";
import {
  isCompositeQuilletEvent,
  type Middleware,
  type Next,
  type ProduceOutcome,
  type QuilletBatch,
  type QuilletMessage,
} from "../client/types";
import { isBackpressure, logProductionError } from "./logProductionError";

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
      if (error instanceof QuilletUnableToProduceError && isRefusal(error)) {
        if (isCompositeQuilletEvent(value)) logProductionError(value, error.response);
        else reportRefusedBatch(value, error.response);
      }
      throw error;
    }
  }
}

function reportRefusedBatch({ events }: QuilletBatch, { status, message = "" }: ProduceOutcome) {
  if (isBackpressure(message)) return;
  const error = new Error(`Quillet error while producing events batch: ${status}: (${message})`);
  bugsnag.error(error, (report) => report.addMetadata("QuilletBatch", { events: events.length }));
}

function lastAccepted({ events }: QuilletBatch, outcomes: ProduceOutcome[]) {
  const accepted = outcomes.findLast(({ status }) => status === 200);
  const failure = new QuilletUnableToProduceError(outcomes[0] ?? {});
  // The whole batch is sent again, and there is no verdict until then.
  if (!accepted && !isRefusal(failure)) throw failure;

  for (const [position, outcome] of outcomes.entries()) {
    const event = events[position];
    if (event && outcome.status !== 200) logProductionError(event, outcome);
  }
  if (accepted) return accepted;
  throw failure;
}
