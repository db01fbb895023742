import type { ApolloClient, DocumentNode, OperationVariables, TypedDocumentNode } from "@apollo/client";
import type { PollingInfo } from "@app/schema";
import { Kind } from "graphql";

/** The server has given up on what it was to make. */
export class PollMaxTriesReachedError extends Error {
  override name = "PollMaxTriesReachedError";
}

type MaybePollingInfo = { __typename?: string } | null | undefined;

export const isPollingInfo = <Answer extends MaybePollingInfo>(
  answer: Answer,
): answer is Extract<Answer, { __typename?: "PollingInfo" }> => answer?.__typename === "PollingInfo";

interface Options<Data, Variables extends OperationVariables, Field extends keyof Data> {
  client: ApolloClient;
  query: TypedDocumentNode<Data, Variables>;
  variables: NoInfer<Variables>;
  /** Holds either the object or how long to wait for it. */
  pollableField: Field;
  /** Default: as often as the server says. */
  maxTries?: number;
  /** For a field that is null until the object is there: milliseconds to wait then. Else null is a failure. */
  waitIfMissing?: number;
  /** Ends the waiting; the promise then stays open. */
  signal?: AbortSignal;
}

export type Polled<Value> = Exclude<NonNullable<Value>, { __typename: "PollingInfo" }>;

/** Asks for something that the server is still making, at the pace that the server sets. */
export async function pollQuery<Data, Variables extends OperationVariables, Field extends keyof Data>({
  client,
  query,
  variables,
  pollableField,
  signal,
  maxTries = Number.POSITIVE_INFINITY,
  waitIfMissing,
}: Options<Data, Variables, Field>): Promise<Polled<Data[Field]>> {
  for (let tries = 1; ; tries++) {
    const { data } = await client.query({
      query: query as TypedDocumentNode<Data, OperationVariables>,
      variables,
      fetchPolicy: "no-cache",
    });
    if (signal?.aborted) return stayOpen();
    const answer = (data as Data | undefined)?.[pollableField];
    if (answer != null && !isPollingInfo(answer as MaybePollingInfo)) return answer as Polled<Data[Field]>;
    if (answer == null && !waitIfMissing) throw new Error(`${nameOf(query)} has no ${String(pollableField)}`);
    const { shouldRetry, waitMillis } = (answer as unknown as PollingInfo | null) ?? {
      shouldRetry: true,
      waitMillis: waitIfMissing ?? 0,
    };
    if (!shouldRetry || tries === maxTries) {
      throw new PollMaxTriesReachedError(`Reached max number of tries for query ${nameOf(query)}`);
    }
    await wait(waitMillis, signal);
  }
}

const stayOpen = () => new Promise<never>(() => undefined);

/** Never ends once the signal has been given. */
const wait = (millis: number, signal?: AbortSignal) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, millis);
    signal?.addEventListener("abort", () => clearTimeout(timer));
  });

function nameOf(query: DocumentNode) {
  const operation = query.definitions.find((definition) => definition.kind === Kind.OPERATION_DEFINITION);
  return operation?.name?.value ?? "";
}
