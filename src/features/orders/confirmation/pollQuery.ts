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
  /** Milliseconds between tries, in place of what the server says. The field may then be null until the object is there. */
  pace?: number;
  /** Ends the waiting; the promise then stays open. */
  signal?: AbortSignal;
}

export type Polled<Value> = Exclude<NonNullable<Value>, { __typename: "PollingInfo" }>;

/** Asks for something that the server is still making, mostly at the pace that the server sets. */
export async function pollQuery<Data, Variables extends OperationVariables, Field extends keyof Data>({
  client,
  query,
  variables,
  pollableField,
  signal,
  maxTries = Number.POSITIVE_INFINITY,
  pace,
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
    if (answer == null && !pace) throw new Error(`${nameOf(query)} has no ${String(pollableField)}`);
    const { shouldRetry = true, waitMillis = 0 } = (answer ?? {}) as Partial<PollingInfo>;
    if (!shouldRetry || tries === maxTries) {
      throw new PollMaxTriesReachedError(`Reached max number of tries for query ${nameOf(query)}`);
    }
    await wait(pace ?? waitMillis, signal);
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
