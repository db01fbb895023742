import type { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";

/** The HTTP status of an answer, or of the error that came in its place; none when nothing was answered. */
export const statusOf = (operation: ApolloLink.Operation, error?: unknown): number | undefined =>
  error ? (ServerError.is(error) ? error.statusCode : undefined) : operation.getContext().response?.status;
