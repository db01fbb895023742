import { useCallback } from "react";
import { randomUUID } from "@/platform/random";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";

interface EntryPoint {
  __typename: string;
  mini?: { handle: string } | null;
}

interface Opening {
  entryPoint: EntryPoint;
  location: "HOME_FEED";
  /** What the entry point belongs to, such as a store. */
  owner?: { __typename?: string; id: string; corvaneId?: string | null } | null;
  entryPointParams?: { [name: string]: string };
  entryPointKey?: string;
}

/** Opens the mini of an entry point that stands outside the minis' own context. */
// TODO(minis): the entry point's type and items, and the parameters that its owner gives.
export function useContextlessEntryPointNavigation() {
  const navigateToMini = useNavigateToMini();
  return useCallback(
    async ({
      entryPoint,
      location,
      entryPointParams = {},
      entryPointKey = randomUUID(),
    }: Opening): Promise<void> => {
      if (!entryPoint.mini) return;
      const { handle } = entryPoint.mini;
      await navigateToMini({ id: handle, entryPointKey, entryPoint: { location }, entryPointParams });
    },
    [navigateToMini],
  );
}
