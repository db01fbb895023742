/*
 * Adds up the areas that placeholders report through a context and compares the sum with the
 * window. A report changes one entry of a map, renews the coverage signal from the whole map and,
 * above one half, marks the current page view. The debug view gets the same signal.
 */
import { signal } from "@preact/signals-react";
import type { PropsWithChildren } from "react";
import { Dimensions } from "react-native";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useActions, useConst } from "@/core/state/hooks";
import { pagePerformance } from "../pages/pagePerformance";
import { PlaceholderAccumulatorContext, type VisibleArea } from "../placeholderContext";
import { debugViews, type PlaceholderCoverage } from "./debugViews";

type Props = PropsWithChildren<{
  /** Mutes the placeholders inside: something around them reports for the whole region. */
  dead?: boolean;
}>;

/** Put around a screen's content, it knows whether placeholders still cover most of what the user sees. */
export const PlaceholderAccumulator = ({ children, dead = false }: Props) =>
  dead ? (
    <PlaceholderAccumulatorContext value={muted}>{children}</PlaceholderAccumulatorContext>
  ) : (
    <LiveAccumulator>{children}</LiveAccumulator>
  );

/**
 * One object for all muted regions, so the context value stays the same from render to render.
 */
const muted = { reportVisibleArea: () => {}, dead: true };

function coverageOf(areas: Map<string, number>): PlaceholderCoverage {
  const { width, height } = Dimensions.get("window");
  let covered = 0;
  for (const area of areas.values()) covered += area;
  // Overlaps are counted twice, so the sum can exceed the window: 200,000 and 160,000 on 400 by
  // 800 give 1.125, capped to 1. The inner maximum prevents a division by zero.
  const placeholderRatio = Math.min(1, covered / Math.max(1, width * height));
  return {
    placeholderRatio,
    isMajorityPlaceholders: placeholderRatio > 0.5,
    placeholderCount: areas.size,
  };
}

function LiveAccumulator({ children }: PropsWithChildren) {
  const { getPageViewUuid } = useCurrentPageData();
  const areas = useConst(() => new Map<string, number>());
  const coverage = useConst(() => signal(coverageOf(areas)));
  const { send } = useActions(() => ({
    reportVisibleArea(id: string, { width, height }: VisibleArea) {
      // A placeholder signs off by reporting an area without width or height; a new report under
      // the same id replaces the old one.
      if (width * height > 0) areas.set(id, width * height);
      else areas.delete(id);
      coverage.value = coverageOf(areas);
      // Exactly half is not yet a majority. Coverage that falls later takes no mark back here.
      if (coverage.peek().isMajorityPlaceholders) {
        pagePerformance.markPageAsMajorityPlaceholders(getPageViewUuid());
      }
    },
  }));
  const reports = useConst(() => ({ reportVisibleArea: send.reportVisibleArea, dead: false }));
  const { Placeholders } = debugViews;

  return (
    <PlaceholderAccumulatorContext value={reports}>
      {children}
      {Placeholders && <Placeholders coverage={coverage} />}
    </PlaceholderAccumulatorContext>
  );
}
