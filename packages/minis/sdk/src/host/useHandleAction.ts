import type { ActionResult } from "@app/minis-platform";
import { useCallback } from "react";
import { useReportInteraction } from "./useReportInteraction";

interface Options<Args extends unknown[]> {
  /** Reported as an interaction with each call, whatever comes of it. */
  type?: string;
  /** What the interaction is about. */
  selector?: (...args: Args) => string | null | undefined;
}

/**
 * An action as minis call it: resolves with its data, and rejects with the app's own error. Keep `options` outside
 * the component, or the function is a new one each time.
 */
export function useHandleAction<Args extends unknown[], Data>(
  action: (...args: Args) => Promise<ActionResult<Data>>,
  options?: Options<Args>,
) {
  const reportInteraction = useReportInteraction();
  return useCallback(
    async (...args: Args): Promise<Data> => {
      const interactionValue = options?.selector?.(...args) ?? undefined;
      if (options?.type) reportInteraction({ interactionType: options.type, interactionValue });
      const result = await action(...args);
      if (result.ok) return result.data;
      throw result.error;
    },
    [action, options, reportInteraction],
  );
}
