import { ApolloLink } from "@apollo/client";

type Headers = Record<string, string | undefined>;

/** Makes a link that adds headers to each operation. One without a value is left out. */
export const headersLink = (make: (context: Readonly<ApolloLink.OperationContext>) => Headers) =>
  new ApolloLink((operation, forward) => {
    const context = operation.getContext();
    operation.setContext({ headers: withHeaders(context.headers, make(context)) });
    return forward(operation);
  });

export function withHeaders(headers: Headers | undefined, added: Headers) {
  const given = Object.entries(added).filter(([, value]) => value !== undefined);
  return { ...headers, ...Object.fromEntries(given) };
}
