import { useMemo } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { entryPointDataOf, entryPointOwnerToEntryPointParams } from "@/shop/minis/entry-points/openingOf";
import type { MiniEntryPointParams } from "@/shop/minis/miniAppParams";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";
import { useEntryPointContext } from "./context";

/** What the mini is opened for. */
export function useEntryPointParams(): MiniEntryPointParams {
  const { owner, temporaryEntryPointParams } = useEntryPointContext();
  return useMemo(
    () => entryPointOwnerToEntryPointParams(owner, temporaryEntryPointParams),
    [owner, temporaryEntryPointParams],
  );
}

interface Opening {
  /** Of what was pressed, beside what the page and the owner tell. */
  entryPointParams?: MiniEntryPointParams;
}

/** Gives what opens the mini of the entry point around the caller. */
export function useEntryPointNavigation() {
  const { entryPoint, location, entryPointKey } = useEntryPointContext();
  const params = useEntryPointParams();
  const navigateToMini = useNavigateToMini();
  return useActions(() => ({
    openMini({ entryPointParams }: Opening = {}) {
      const id = entryPoint.mini?.handle;
      if (!id) return;
      safeFireAndForget(() =>
        navigateToMini({
          id,
          entryPointKey,
          entryPoint: entryPointDataOf(entryPoint, location),
          entryPointParams: { ...params, ...entryPointParams },
        }),
      );
    },
  })).send.openMini;
}
