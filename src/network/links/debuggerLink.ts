import { ApolloLink } from "@apollo/client";
import { print } from "graphql";
import { tap } from "rxjs";
import { addDebuggingEvent, isEventLogRead } from "@/core/eventLog";
import { readableResponse } from "./readableResponse";
import { requestIdOf } from "./requestIdOf";

/** Shows operations in the developer event log. Their variables stay out: they hold what users typed. */
export const debuggerLink = new ApolloLink((operation, forward) => {
  if (!isEventLogRead()) return forward(operation);
  const startTime = Date.now();
  const add = (response?: ApolloLink.Result, error?: unknown) =>
    addDebuggingEvent({
      type: "apollo",
      title: operation.operationName,
      event: {
        startTime,
        elapsed: Date.now() - startTime,
        operationType: operation.operationType,
        requestId: requestIdOf(operation),
        traceId: operation.getContext().traceId,
        response: { value: readableResponse(response) },
        query: { value: print(operation.query) },
      },
      error,
    });
  return forward(operation).pipe(
    tap({ next: (response) => add(response), error: (error) => add(undefined, error) }),
  );
});
