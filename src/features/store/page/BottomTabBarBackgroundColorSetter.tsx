import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { DEFAULT_CURRENT_PAGE_CONTEXT, useCurrentPageData } from "@/core/currentPage/context";
import { useConst } from "@/core/state/hooks";

/** Whose colour the tab bar has. */
let owner: object | undefined;

/** While its screen is in front, the tab bar has this colour. */
export function BottomTabBarBackgroundColorSetter({ backgroundColor }: { backgroundColor: string }) {
  const { setBottomTabBarColor } = useCurrentPageData();
  const isFocused = useIsFocused();
  const self = useConst(() => ({}));
  useEffect(() => {
    if (!isFocused) return;
    owner = self;
    setBottomTabBarColor(backgroundColor);
  }, [isFocused, backgroundColor, setBottomTabBarColor, self]);
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      // Most screens set no colour. One that does may have come first.
      if (owner === self) setBottomTabBarColor(DEFAULT_CURRENT_PAGE_CONTEXT.bottomTabBarColor.value);
    };
  }, [isFocused, setBottomTabBarColor, self]);
  return null;
}
