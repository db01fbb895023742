import { CombinedGraphQLErrors, LinkError } from "@apollo/client/errors";
import type { GraphQLFormattedError } from "graphql";

/** What the server said against an operation; empty for a failure on the way there. */
export const graphQLErrorsOf = (error: unknown): readonly GraphQLFormattedError[] =>
  CombinedGraphQLErrors.is(error) ? error.errors : [];

/** The GraphQL client failed, on the way or at the server, and not the code around it. */
export const isRequestError = (error: unknown): boolean =>
  CombinedGraphQLErrors.is(error) || LinkError.is(error);
