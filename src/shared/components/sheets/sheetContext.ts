import { createContext, useContext } from "react";

/** Closes the sheet around the reader. */
export const DismissSheetContext = createContext<() => void>(() => undefined);

/** For what looks different inside a sheet, such as the cards of a feed. */
export const InSheetContext = createContext(false);

export const useInSheet = () => useContext(InSheetContext);
