import { type ReadonlySignal, signal } from "@preact/signals-react";
import { createContext, useContext } from "react";
import type { ViewStyle } from "react-native";
import type { ColorToken } from "@/shared/components/theme/theme";

interface StoreColors {
  /** The merchant's own colour; absent for a store without one. */
  backgroundColor: ReadonlySignal<string | undefined>;
  /** The same a little lighter, for the page; the theme's colour for a store without one. */
  adjustedBackgroundColor: ReadonlySignal<string | undefined>;
  /** Lies over the page's colour and lets it through. */
  overlayBackgroundColor: ReadonlySignal<ColorToken | undefined>;
  /** Sets what stands on a white page apart from it. */
  borderStyle: ReadonlySignal<Pick<ViewStyle, "borderWidth" | "borderColor"> | undefined>;
}

export const StoreColorsContext = createContext<StoreColors>({
  backgroundColor: signal(undefined),
  adjustedBackgroundColor: signal(undefined),
  overlayBackgroundColor: signal(undefined),
  borderStyle: signal(undefined),
});

/** The colours of the store around the caller; signals that hold nothing outside of stores. */
export function useStoreScreenColors() {
  const { backgroundColor: background, ...colors } = useContext(StoreColorsContext);
  return { background, ...colors };
}
