import { possibleTypes as minisTypes } from "@app/minis-schema/possibleTypes";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { possibleTypes as appTypes } from "@/network/cache/possibleTypes.generated";
import { completeAnswer } from "./completeAnswer";

/** An answer, or what makes it from the operation's variables or the request's body. An `Error` fails. */
type Answer = unknown | ((sent: Record<string, unknown>) => unknown);

export type Answers = Record<string, Answer>;

export interface SentRequest {
  /** The operation's name, or the address's path. */
  name: string;
  url: string;
  headers: Headers;
  /** An operation's variables, or the body of another request. */
  sent: Record<string, unknown>;
}

/**
 * Answers every `fetch` until the next call. GraphQL operations are answered by name with their `data`, other
 * requests by path with their JSON; a `Response` is given as it is. A request without an answer fails as if
 * offline. Gives the list of the requests, which grows as they come.
 */
export function fakeNetwork(answers: Answers): SentRequest[] {
  const requests: SentRequest[] = [];

  globalThis.fetch = async (input, init) => {
    const request = input instanceof Request ? input : undefined;
    const url = request?.url ?? String(input);
    const text = init?.body ?? (await request?.text());
    const body = typeof text === "string" && text ? readBody(text) : {};
    const isOperation = typeof body.query === "string";
    const name = isOperation ? operationName(body) : new URL(url, "http://localhost").pathname;
    const sent = (isOperation ? body.variables : body) as Record<string, unknown>;
    requests.push({ name, url, headers: new Headers(init?.headers ?? request?.headers), sent });

    if (!(name in answers)) throw new TypeError(`The test gives no answer for ${name}`);
    const answer = answers[name];
    const result = await (typeof answer === "function" ? answer(sent ?? {}) : answer);
    if (result instanceof Response) return result.clone();
    if (isOperation && result instanceof Error) {
      return Response.json({ data: null, errors: [{ message: result.message }] });
    }
    if (result instanceof Error) throw result;
    if (!isOperation) return Response.json(result);
    const types = url === NETWORK_CONSTANTS.TOVO_SERVER.MINIS_GRAPHQL ? minisTypes : appTypes;
    return Response.json({ data: completeAnswer(String(body.query), result, types) });
  };
  return requests;
}

function operationName({ operationName: name, query }: Record<string, unknown>) {
  return String(name ?? /\b(?:query|mutation)\s+(\w+)/.exec(String(query))?.[1]);
}

function readBody(text: string): Record<string, unknown> {
  try {
    return JSON.parse(text);
  } catch {
    // Not every request carries JSON; its text still helps the test.
    return { text };
  }
}
