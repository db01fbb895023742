import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import { readableResponse } from "./readableResponse";

/** Writes every answer to the console, for developers. */
export const verboseLoggingLink = new ApolloLink((operation, forward) => {
  const write = (outcome: unknown) => console.log(`GraphQL ${operation.operationName}`, outcome);
  return forward(operation).pipe(
    tap({ next: (response) => write(readableResponse(response)), error: write }),
  );
});
