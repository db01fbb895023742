import type { ApolloClient, DocumentNode, OperationVariables } from "@apollo/client";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { orEmptyArray } from "@/core/lib/defined";
import { sleep } from "@/core/lib/sleep";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { askUntilAnswered } from "@/network/hooks/askUntilAnswered";
import { randomUUID } from "@/platform/random";

/** Whose answer tells what became of a change. */
export interface Question {
  query: DocumentNode;
  variables?: OperationVariables;
}

type Kept = Question & { id: string };

const KEY = "openQuestions";

/** Milliseconds: the server can still be at a change that the app was closed over, as long as a request may take. */
const PAUSES = [1_000, 2_000, 3_000, NETWORK_CONSTANTS.REQUEST_TIMEOUT_MILLIS];

const change = (changed: (kept: readonly Kept[]) => Kept[]) =>
  setPersistedState<Kept[]>(KEY, (kept) => {
    const left = changed(orEmptyArray(kept));
    return left.length ? left : null;
  });

/**
 * Keeps the question on the phone while a change is under way: when the app is closed before the answer comes, the
 * next start asks it. Gives what forgets it.
 */
export function keepQuestion({ query, variables }: Question) {
  const id = randomUUID();
  change((kept) => [...kept, { id, query, variables }]);
  return () => change((kept) => kept.filter((each) => each.id !== id));
}

/** Asks what became of the changes of the run before. What is shown follows through the cache. */
export async function askOpenQuestions(client: ApolloClient) {
  const ofLastRun = orEmptyArray(await getPersistedState<Kept[]>(KEY));
  for (const pause of ofLastRun.length ? PAUSES : []) {
    await sleep(pause);
    // Another user may have signed in meanwhile.
    const kept = orEmptyArray(await getPersistedState<Kept[]>(KEY));
    const open = kept.filter(({ id }) => ofLastRun.some((each) => each.id === id));
    await Promise.all(
      open.map(({ query, variables }) =>
        askUntilAnswered(() => client.query({ query, variables, fetchPolicy: "network-only" })),
      ),
    );
  }
  change((kept) => kept.filter(({ id }) => !ofLastRun.some((each) => each.id === id)));
}

export const forgetOpenQuestions = () => setPersistedState(KEY, null);
