import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { graphQLErrorsOf } from "@/network/errors";
import { askUntilAnswered } from "@/network/hooks/askUntilAnswered";
import { keepQuestion } from "./openQuestions";

/** Holds the last try while nobody knows whether it has made its change. */
export interface LastTry<Answer> {
  current?: { wish: string; ask: () => Promise<Answer | undefined> };
}

interface Change<Answer, Data, Variables extends OperationVariables> {
  /** Rejects when no answer comes. Gets the answer to an earlier wish that was granted unseen, if there is one. */
  send: (earlier?: Answer) => Promise<Answer>;
  /** Whose answer tells whether it was made. */
  question: {
    query: TypedDocumentNode<Data, Variables>;
    variables: NoInfer<Variables>;
    /** By default the answer goes into the cache, so that what is shown tells the truth. */
    fetchPolicy?: "no-cache";
  };
  /** The answer that got lost, as the question's tells it. Nothing when the change wasn't made. */
  find: (data: NoInfer<Data>) => NoInfer<Answer> | undefined;
  /** It was made after all, which came out only after the failure. */
  onLate?: (answer: NoInfer<Answer>) => void;
  /**
   * For a change that must not be made twice. The caller keeps `last` from one try to the next, which asks first what
   * became of it. The same wish isn't sent again when it was granted.
   */
  once?: { wish: string; last: LastTry<Answer> };
}

/**
 * Makes a change that can be seen afterwards. No answer is not a "no": when it is lost, the server is asked what became
 * of the change, and only one that wasn't made fails.
 */
export async function makeChange<Answer, Data, Variables extends OperationVariables>(
  client: ApolloClient,
  { send, question, find, onLate, once }: Change<Answer, Data, Variables>,
): Promise<Answer> {
  const ask = async () => {
    const { data } = await client.query<unknown, OperationVariables>({
      fetchPolicy: "network-only",
      ...question,
    });
    return find(data as Data);
  };
  const last = once?.last.current;
  const earlier = await last?.ask();
  if (once) once.last.current = undefined;
  if (earlier !== undefined && last?.wish === once?.wish) return earlier;

  const forget = keepQuestion(question);
  try {
    const answer = await send(earlier);
    forget();
    return answer;
  } catch (error) {
    if (graphQLErrorsOf(error).length) {
      forget();
      throw error;
    }
    // The server can still be at it, also when it says that nothing has changed.
    if (once) once.last.current = { wish: once.wish, ask };
    let found: Answer | undefined;
    try {
      found = await ask();
    } catch {
      void askUntilAnswered(async () => {
        found = await ask();
      }).then((isAnswered) => {
        if (isAnswered) forget();
        if (found !== undefined) onLate?.(found);
      });
      throw error;
    }
    forget();
    if (found === undefined) throw error;
    if (once) once.last.current = undefined;
    return found;
  }
}
