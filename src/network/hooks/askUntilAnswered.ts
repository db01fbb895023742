import { sleep } from "@/core/lib/sleep";
import { graphQLErrorsOf } from "@/network/errors";
import { connection } from "@/platform/connection";

/** Milliseconds between tries, about five minutes in all. */
const PAUSES = [500, 1_000, 2_000, 5_000, 10_000, 30_000, 60_000, 90_000, 90_000];

/**
 * Asks what became of a change whose answer was lost, as soon as the server can be reached again. Only for
 * questions: the change itself is never sent again by itself. Answers whether an answer came.
 */
export async function askUntilAnswered(ask: () => Promise<unknown>): Promise<boolean> {
  for (const pause of [...PAUSES, undefined]) {
    try {
      await ask();
      return true;
    } catch (error) {
      if (graphQLErrorsOf(error).length > 0) return true;
      if (pause !== undefined) await Promise.race([sleep(pause), backOnline()]);
    }
  }
  return false;
}

/**
 * For what has failed and nobody waits for: asks again when the device finds its network, else the screens would go on
 * showing what was true before. Does nothing for a device that has it already. Never rejects.
 */
export async function askOnceConnected(ask: () => Promise<unknown>) {
  if (connection.peek().isConnected) return;
  await backOnline();
  await askUntilAnswered(ask);
}

/** Ends when the device finds its network again; never for one that has it already. */
function backOnline() {
  if (connection.peek().isConnected) return new Promise<void>(() => undefined);
  return new Promise<void>((resolve) => {
    const stop = connection.subscribe(({ isConnected }) => {
      if (!isConnected) return;
      queueMicrotask(() => stop());
      resolve();
    });
  });
}
