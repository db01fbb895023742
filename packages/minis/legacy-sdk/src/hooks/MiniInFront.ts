import { createContext, useContext } from "react";

const MiniInFrontContext = createContext(true);

/**
 * The app tells a mini here whether its screen is the one on top. A mini can't find out: its own navigation keeps the
 * focus while a page of the app lies over it.
 */
export const MiniInFrontProvider = MiniInFrontContext.Provider;

export const useIsMiniInFront = () => useContext(MiniInFrontContext);
