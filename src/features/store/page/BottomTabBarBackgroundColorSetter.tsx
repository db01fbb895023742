import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";

/** While its screen is in front, the tab bar has this colour. The next screen sets its own. */
export function BottomTabBarBackgroundColorSetter({ backgroundColor }: { backgroundColor: string }) {
  const { setBottomTabBarColor } = useCurrentPageData();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) setBottomTabBarColor(backgroundColor);
  });
  return null;
}
