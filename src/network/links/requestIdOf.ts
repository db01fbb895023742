import type { ApolloLink } from "@apollo/client";

/** By which the server's logs know the request; there once it has answered. */
export const requestIdOf = (operation: ApolloLink.Operation): string | undefined =>
  operation.getContext().response?.headers.get("x-request-id") ?? undefined;
