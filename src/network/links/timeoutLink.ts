import { ApolloLink } from "@apollo/client";
import { timeout } from "rxjs";
import { NETWORK_CONSTANTS } from "@/core/endpoints";

export const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(timeout({ first: NETWORK_CONSTANTS.REQUEST_TIMEOUT_MILLIS })),
);
