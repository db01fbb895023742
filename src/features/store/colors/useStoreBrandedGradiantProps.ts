import { colord } from "colord";
import { useMemo } from "react";
import { useTheme } from "@/shared/components/theme/theme";
import { useStoreScreenColors } from "./context";

const STOPS = 14;
const LOCATIONS = Array.from({ length: STOPS }, (_, index) => index / (STOPS - 1));
const easeInOut = (x: number) => x * x * (3 - 2 * x);

/** For a `LinearGradient` from the store's colour down to nothing. */
export function useStoreBrandedGradiantProps() {
  const { colors } = useTheme();
  const { background } = useStoreScreenColors();
  const color = background.value || colors["bg-fill"];
  return useMemo(() => ({ colors: fadeOut(color), locations: LOCATIONS }), [color]);
}

/** From the colour to nothing, gently at both ends. */
export function fadeOut(color: string) {
  const solid = colord(color);
  return LOCATIONS.map((location) => solid.alpha(solid.alpha() * (1 - easeInOut(location))).toRgbString());
}
