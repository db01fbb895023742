import { ApolloLink } from "@apollo/client";
import { map } from "rxjs";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { observability } from "../instrumentation/observability";
import { markNetworkRequestEnd, markNetworkRequestStart } from "./pagePerformance";

/** They poll, so they would keep every page from coming to rest. */
const uncountedOperations = ["UnreadNotifications", "UnreadNotificationsCount"];

const requestId = (operationName = "unnamed") =>
  `${operationName}-${Date.now()}-${Math.random().toString(36).slice(2, 11)}`;

/** Counts a request for the current page view. Gives back the function that ends it. */
function countRequest(operationName?: string) {
  const id = requestId(operationName);
  // A screen that opens asks before navigation has begun its page view, which happens in the same task.
  const started = Promise.resolve().then(() => markNetworkRequestStart(id));
  // A request that fails or is dropped gives no result.
  const timeout = setTimeout(() => markNetworkRequestEnd(id), NETWORK_CONSTANTS.REQUEST_TIMEOUT_MILLIS);
  return () => {
    clearTimeout(timeout);
    void started.then(() => markNetworkRequestEnd(id));
  };
}

/** Counts each GraphQL operation as a request of the page that is open when it starts. */
export const metricsLink = new ApolloLink((operation, forward) => {
  const timing = observability.timingGraphQL(operation);
  const isCounted = !uncountedOperations.includes(operation.operationName ?? "");
  const endRequest = isCounted ? countRequest(operation.operationName) : undefined;
  return forward(operation).pipe(
    map((result) => {
      timing.end(result);
      endRequest?.();
      return result;
    }),
  );
});
