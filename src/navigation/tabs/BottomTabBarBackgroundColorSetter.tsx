import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { DEFAULT_CURRENT_PAGE_CONTEXT, useCurrentPageData } from "@/core/currentPage/context";
import { useConst } from "@/core/state/hooks";

/** Most screens set none. Of those in front the last counts: one can lie over another. */
const inFront = new Map<object, string>();

const colorNow = () => [...inFront.values()].at(-1) ?? DEFAULT_CURRENT_PAGE_CONTEXT.bottomTabBarColor.value;

/** While its screen is in front, the tab bar has this colour. */
export function BottomTabBarBackgroundColorSetter({ backgroundColor }: { backgroundColor: string }) {
  const { setBottomTabBarColor } = useCurrentPageData();
  const isFocused = useIsFocused();
  const self = useConst(() => ({}));
  useEffect(() => {
    if (!isFocused) return;
    inFront.set(self, backgroundColor);
    setBottomTabBarColor(colorNow());
  }, [isFocused, backgroundColor, setBottomTabBarColor, self]);
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      inFront.delete(self);
      setBottomTabBarColor(colorNow());
    };
  }, [isFocused, setBottomTabBarColor, self]);
  return null;
}
