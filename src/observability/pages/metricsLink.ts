import { ApolloLink } from "@apollo/client";
import { map } from "rxjs";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { observability } from "../instrumentation/observability";
import { markNetworkRequestEnd, markNetworkRequestStart } from "./pagePerformance";

/** They poll, so they would keep every page from coming to rest. */
const uncountedOperations = ["UnreadNotifications", "UnreadNotificationsCount"];

const requestId = (operationName = "unnamed") =>
  `${operationName}-${Date.now()}-${Math.random().toString(36).slice(2, 11)}`;

/** Counts each GraphQL operation as a request of the page that is open when it starts. */
export const metricsLink = new ApolloLink((operation, forward) => {
  const timing = observability.timingGraphQL(operation);
  const isCounted = !uncountedOperations.includes(operation.operationName ?? "");
  const id = requestId(operation.operationName);
  let timeout: ReturnType<typeof setTimeout> | undefined;
  if (isCounted) {
    markNetworkRequestStart(id);
    // A request that fails or is dropped gives no result.
    timeout = setTimeout(() => markNetworkRequestEnd(id), NETWORK_CONSTANTS.REQUEST_TIMEOUT_MILLIS);
  }
  return forward(operation).pipe(
    map((result) => {
      clearTimeout(timeout);
      timing.end(result);
      if (isCounted) markNetworkRequestEnd(id);
      return result;
    }),
  );
});
