import { CombinedGraphQLErrors } from "@apollo/client/errors";

/** Of several that the server names at once, pages get the first. */
export function firstGraphQLError(error: unknown): never {
  throw CombinedGraphQLErrors.is(error) ? new Error(error.errors[0]?.message, { cause: error }) : error;
}
