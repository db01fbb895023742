import { ApolloLink } from "@apollo/client";
import { finalize } from "rxjs";
import { bugsnag } from "@/core/crash/bugsnag";
import { LOG_SEARCH_URL } from "@/core/endpoints";
import { requestIdOf } from "./requestIdOf";

/** Leads from a crash report to what the server logged of the requests before it. */
export const operationDetailsLink = new ApolloLink((operation, forward) => {
  const { operationName, operationType } = operation;
  const leaveBreadcrumb = () => {
    const requestId = requestIdOf(operation);
    const search = new URLSearchParams({ namespace: "production", from: "now-6h", query: requestId ?? "" });
    const observeUrl = requestId && `${LOG_SEARCH_URL}?${search}`;
    bugsnag.leaveBreadcrumb("GraphQL::Operation", { operationName, operationType, requestId, observeUrl });
  };
  return forward(operation).pipe(finalize(leaveBreadcrumb));
});
