import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import type { ReactNode } from "react";
import { Platform } from "react-native";
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { playImpact } from "@/platform/haptics";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { Appearing } from "../Appearing";
import {
  ANIMATION_STATE_COLLAPSED,
  ANIMATION_STATE_EXPANDED,
  TAB_ITEM_COLLAPSED_WIDTH,
  TAB_ITEM_HEIGHT,
  TAB_ITEM_WIDTH,
} from "../constants";
import { GrowingIcon } from "../icons/GrowingIcon";
import type { TabRoute } from "../useTabActions";

interface Props {
  route: TabRoute;
  options: BottomTabNavigationOptions;
  focused: boolean;
  /** It stays while the bar is collapsed. */
  isHighlighted: boolean;
  isCollapsed: boolean;
  collapsed: SharedValue<number>;
  tabBarIcon: ReactNode;
  onPress: (route: TabRoute, focused: boolean) => void;
}

const SHAPES = [ANIMATION_STATE_COLLAPSED, ANIMATION_STATE_EXPANDED];

export function DynamicBottomTabBarItem({
  route,
  options,
  focused,
  isHighlighted,
  isCollapsed,
  collapsed,
  tabBarIcon,
  onPress,
}: Props) {
  const highlight = useTheme().colors["bg-overlay-highlight"];
  const style = useAnimatedStyle(() => {
    const progress = collapsed.get();
    const least = isHighlighted ? TAB_ITEM_COLLAPSED_WIDTH : 0;
    return {
      backgroundColor: isHighlighted && progress > 1 ? highlight : "transparent",
      opacity: isHighlighted ? 1 : interpolate(progress, SHAPES, [0, 1], "clamp"),
      width: interpolate(progress, SHAPES, [least, TAB_ITEM_WIDTH], "clamp"),
    };
  }, [isHighlighted, highlight]);
  return (
    <Appearing isShown={isHighlighted || !isCollapsed} flexShrink={1}>
      <ReanimatedBox
        height={TAB_ITEM_HEIGHT}
        maxWidth="100%"
        borderRadius="radius-max"
        overflow="hidden"
        style={style}
      >
        <Touchable
          testID={`tab-item-${route.name}`}
          accessibilityLabel={options.tabBarAccessibilityLabel}
          accessibilityRole={Platform.OS === "ios" ? "button" : "tab"}
          accessibilityState={{ selected: focused, ...(isCollapsed && { expanded: false }) }}
          onPressIn={() => playImpact()}
          onPress={() => onPress(route, focused)}
          borderless
          style={styles.touchable}
        >
          <GrowingIcon>{tabBarIcon}</GrowingIcon>
        </Touchable>
      </ReanimatedBox>
    </Appearing>
  );
}

const styles = { touchable: { flex: 1, alignItems: "center", justifyContent: "center" } } as const;
