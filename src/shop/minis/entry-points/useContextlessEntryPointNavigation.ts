import type { MiniEntryPointLocationEnum } from "@app/schema";
import { useCallback } from "react";
import { randomUUID } from "@/platform/random";
import type { MiniEntryPointParams } from "@/shop/minis/miniAppParams";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";
import {
  type EntryPointOwner,
  entryPointDataOf,
  entryPointOwnerToEntryPointParams,
  type PlacedEntryPoint,
} from "./openingOf";

interface Opening {
  entryPoint: PlacedEntryPoint;
  location: `${MiniEntryPointLocationEnum}`;
  owner?: EntryPointOwner | null;
  /** Wins over what the owner tells. */
  entryPointParams?: MiniEntryPointParams;
  entryPointKey?: string;
}

/** Opens the mini of an entry point that stands outside an `EntryPointProvider`. */
export function useContextlessEntryPointNavigation() {
  const navigateToMini = useNavigateToMini();
  return useCallback(
    async ({
      entryPoint,
      location,
      owner,
      entryPointParams,
      entryPointKey = randomUUID(),
    }: Opening): Promise<void> => {
      if (!entryPoint.mini) return;
      await navigateToMini({
        id: entryPoint.mini.handle,
        entryPointKey,
        entryPoint: entryPointDataOf(entryPoint, location),
        entryPointParams: { ...entryPointOwnerToEntryPointParams(owner), ...entryPointParams },
      });
    },
    [navigateToMini],
  );
}
