import { sleep } from "./sleep";

/** Lets an operation last at least this long when it succeeds, so that the user sees what is going on. */
export const withIntentionalDelay =
  <Args extends unknown[], Result>(
    operation: (...args: Args) => Promise<Result>,
    { delay }: { delay: number },
  ) =>
  async (...args: Args): Promise<Result> => {
    const began = Date.now();
    const result = await operation(...args);
    const rest = delay - (Date.now() - began);
    if (rest > 0) await sleep(rest);
    return result;
  };
