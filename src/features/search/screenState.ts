import { createContext, useContext } from "react";
import type { SearchMode } from "./searchModes";

interface ScreenState {
  /** Searches that start from the screen are in this mode. */
  searchMode?: SearchMode;
}

/** What a screen tells the searches that start from it. Its provider stands around the screen's content. */
export const ScreenStateContext = createContext<{ currentScreenState?: ScreenState }>({});

export const useScreenStateContext = () => useContext(ScreenStateContext);
