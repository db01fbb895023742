import { colord } from "colord";
import { useState } from "react";
import { useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { DEFAULT_CURRENT_PAGE_CONTEXT, useCurrentPageData } from "@/core/currentPage/context";
import { useTheme } from "@/shared/components/theme/theme";

const UNSET = DEFAULT_CURRENT_PAGE_CONTEXT.bottomTabBarColor.value;

/** Of the page behind the tab bar, for it to fade out in. */
export function usePageColor() {
  const { colors } = useTheme();
  const { bottomTabBarColor } = useCurrentPageData();
  const [pageColor, setPageColor] = useState(UNSET);
  useAnimatedReaction(
    () => bottomTabBarColor.get(),
    (color, before) => color !== before && scheduleOnRN(setPageColor, color),
  );
  return colord(pageColor === UNSET ? colors["bg-fill"] : pageColor);
}
