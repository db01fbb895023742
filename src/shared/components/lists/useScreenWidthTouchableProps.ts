import { useMemo } from "react";
import { useTheme } from "@/shared/components/theme/theme";

/** For touchables laid out within the screen's margins: touches in the margins count too. */
export function useScreenWidthTouchableProps() {
  const { spacing } = useTheme();
  const margin = spacing["screen-margin"];
  return useMemo(() => ({ hitSlop: { top: 0, left: margin, bottom: 0, right: margin } }), [margin]);
}
