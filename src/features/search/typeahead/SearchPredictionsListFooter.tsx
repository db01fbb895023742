import { useAnimatedStyle } from "react-native-reanimated";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

/** Keeps the last suggestion clear of the tab bar, or of the search input in it. */
export function SearchPredictionsListFooter() {
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const { tabBarHeight, typeaheadInputHeight } = useBottomTabBarContext();
  const style = useAnimatedStyle(
    () => ({ height: 16 + (hasDynamicTabBar ? typeaheadInputHeight.value : tabBarHeight) }),
    [hasDynamicTabBar, typeaheadInputHeight, tabBarHeight],
  );
  return <ReanimatedBox style={style} />;
}
