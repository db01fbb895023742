import { isDarkColor } from "@/shared/components/images/colorTests";
import { type ForcedTheme, useTheme } from "@/shared/components/theme/theme";
import { useStoreScreenColors } from "./context";

/** The theme whose texts can be read on the store's colour. */
export function useStoreTheme(): ForcedTheme {
  const { colors } = useTheme();
  const { background } = useStoreScreenColors();
  return isDarkColor(background.value ?? colors.bg) ? "dark" : "light";
}
