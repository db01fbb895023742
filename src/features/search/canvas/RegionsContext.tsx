import { computed } from "@preact/signals-react";
import { createContext, type ReactNode, useContext } from "react";
import { useConst } from "@/core/state/hooks";
import type { Point } from "./geometry";
import { useProductCanvasContext } from "./ProductCanvasContext";

function useRegions() {
  const { grid } = useProductCanvasContext();
  return useConst(() => {
    const gridRegions = computed(() =>
      (grid.value ?? []).filter(({ regions, isCenter }) => isCenter && regions.length > 0),
    );
    return {
      /** Every region's name, in the order of the cells. */
      availableRegions: computed(() => [
        ...new Set((grid.value ?? []).flatMap(({ regions }) => regions.filter(Boolean))),
      ]),
      /** The cells in the middle of a region. */
      gridRegions,
      /** Where the middle of each region is. Of several cells the last one counts. */
      regionCenterMap: computed(
        () =>
          new Map<string, Point>(
            gridRegions.value.flatMap(({ x, y, regions }) =>
              regions.filter(Boolean).map((name): [string, Point] => [name, { x, y }]),
            ),
          ),
      ),
    };
  });
}

const RegionsContext = createContext<ReturnType<typeof useRegions> | null>(null);

/** The named parts of the canvas around it. */
export const RegionsProvider = ({ children }: { children: ReactNode }) => (
  <RegionsContext value={useRegions()}>{children}</RegionsContext>
);

export function useRegionsContext() {
  const regions = useContext(RegionsContext);
  if (!regions) throw new Error("useRegionsContext must be used within a RegionsProvider");
  return regions;
}
