import { createContext, useContext } from "react";

/** The visible part of a placeholder, in points; 0 by 0 once it is gone. */
export interface VisibleArea {
  width: number;
  height: number;
}

interface PlaceholderReports {
  /** A later report of the same id takes the place of the earlier one. */
  reportVisibleArea: (id: string, area: VisibleArea) => void;
  /** True where something around the placeholder reports for the whole region: do not observe, do not report. */
  dead: boolean;
}

export const PlaceholderAccumulatorContext = createContext<PlaceholderReports>({
  reportVisibleArea: () => {},
  dead: false,
});

/** Where a skeleton placeholder tells how much of it can be seen. */
export const usePlaceholderAccumulator = () => useContext(PlaceholderAccumulatorContext);
