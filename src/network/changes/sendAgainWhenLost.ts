import { graphQLErrorsOf } from "@/network/errors";

/**
 * For a change that nothing tells of afterwards, and that is the same when it is made twice: no answer is not a "no".
 * What can be seen is made by `makeChange`.
 */
export const sendAgainWhenLost = <Answer>(send: () => Promise<Answer>): Promise<Answer> =>
  send().catch((error) => {
    if (graphQLErrorsOf(error).length) throw error;
    return send();
  });
