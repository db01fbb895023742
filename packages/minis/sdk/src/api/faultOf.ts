import { MiniError } from "./errors";

export interface CheckOptions<Data> {
  /** The hook that minis call. Errors name it. */
  hook: string;
  /** Throws if the answer lacks what was asked for. */
  validator?: (data: Data) => void;
}

/** What is wrong with an answer; null if it serves. */
export function faultOf<Data>(answer: Data, { hook, validator }: CheckOptions<Data>): Error | null {
  try {
    validator?.(answer);
    return null;
  } catch (fault) {
    return (fault as Error) || new MiniError({ hook, message: "Validation failed" });
  }
}
