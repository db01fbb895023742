import { isLightTextClearerOn } from "@/shared/components/images/colorTests";
import { type ForcedTheme, useTheme } from "@/shared/components/theme/theme";
import { useStoreScreenColors } from "./context";

/** The theme whose texts can be read on the store's page. */
export function useStoreTheme(): ForcedTheme {
  const { colors } = useTheme();
  const { adjustedBackgroundColor } = useStoreScreenColors();
  return isLightTextClearerOn(adjustedBackgroundColor.value ?? colors.bg) ? "dark" : "light";
}
