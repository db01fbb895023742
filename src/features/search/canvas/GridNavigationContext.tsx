import { computed } from "@preact/signals-react";
import { createContext, type ReactNode, useContext } from "react";
import { useConst } from "@/core/state/hooks";
import { VISIBLE_GRID_SIZE } from "./geometry";
import { type CanvasCell, useProductCanvasContext } from "./ProductCanvasContext";

function boundsOf([first, ...others]: readonly CanvasCell[] = []) {
  const { x, y } = first ?? { x: 0, y: 0 };
  const bounds = { minX: x, maxX: x, minY: y, maxY: y };
  for (const cell of others) {
    bounds.minX = Math.min(bounds.minX, cell.x);
    bounds.maxX = Math.max(bounds.maxX, cell.x);
    bounds.minY = Math.min(bounds.minY, cell.y);
    bounds.maxY = Math.max(bounds.maxY, cell.y);
  }
  return bounds;
}

function useGridNavigation() {
  const { grid } = useProductCanvasContext();
  return useConst(() => ({
    /** The outermost cells; all 0 without cells. */
    gridBounds: computed(() => boundsOf(grid.value)),
    visibleGridSize: VISIBLE_GRID_SIZE,
  }));
}

const GridNavigationContext = createContext<ReturnType<typeof useGridNavigation> | null>(null);

/** How far the canvas around it reaches, and how much of it is in view. */
export const GridNavigationProvider = ({ children }: { children: ReactNode }) => (
  <GridNavigationContext value={useGridNavigation()}>{children}</GridNavigationContext>
);

export function useGridNavigationContext() {
  const navigation = useContext(GridNavigationContext);
  if (!navigation) throw new Error("useGridNavigationContext must be used within a GridNavigationProvider");
  return navigation;
}
