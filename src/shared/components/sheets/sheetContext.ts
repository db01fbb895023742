import { createContext, useContext } from "react";

/** Closes the sheet around the reader. Answers false when it closes already. */
export const DismissSheetContext = createContext<() => boolean | undefined>(() => undefined);

/** For what looks different inside a sheet, such as the cards of a feed. */
export const InSheetContext = createContext(false);

export const useInSheet = () => useContext(InSheetContext);
