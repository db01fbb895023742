import { createContext } from "react";

/** Closes the row that the buttons belong to. */
export const CloseSwipeableContext = createContext<() => void>(() => undefined);
