import { useCallback, useState } from "react";
import { useActions } from "@/core/state/hooks";

/** A task with its state for the screen that waits for it. A failure goes on to the caller too. */
export function useAttempt<Input, Result, Failure = unknown>(task: (input: Input) => Promise<Result>) {
  const [state, setState] = useState<{ loading: boolean; error?: Failure }>({ loading: false });
  const { send } = useActions(() => ({ task }));
  const attempt = useCallback(
    async (input: Input): Promise<Result> => {
      setState({ loading: true });
      try {
        const result = await send.task(input);
        setState({ loading: false });
        return result;
      } catch (error) {
        setState({ loading: false, error: error as Failure });
        throw error;
      }
    },
    [send],
  );
  return { ...state, attempt };
}
