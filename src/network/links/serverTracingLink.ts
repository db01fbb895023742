import { ApolloLink } from "@apollo/client";
import { randomUUID } from "@/platform/random";
import { withHeaders } from "./headersLink";

const hexDigits = (count: number) => randomUUID().replaceAll("-", "").slice(-count);

/** Lets the server's traces be found by the id that the developer event log shows. */
export const serverTracingLink = new ApolloLink((operation, forward) => {
  const traceId = hexDigits(32);
  const traceparent = `00-${traceId}-${hexDigits(16)}-01`;
  operation.setContext(({ headers }) => ({ traceId, headers: withHeaders(headers, { traceparent }) }));
  return forward(operation);
});
