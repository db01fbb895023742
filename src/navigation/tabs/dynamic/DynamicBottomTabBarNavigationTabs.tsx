import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { Platform } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { GlassBox } from "@/shared/components/glass/GlassBox";
import { BackButton } from "@/shared/components/header/BackButton";
import { HStack } from "@/shared/components/layout/Stack";
import { ScaleFade } from "@/shared/components/motion/ScaleFade";
import { useTheme } from "@/shared/components/theme/theme";
import { Appearing } from "../Appearing";
import {
  FLOATING_TAB_ITEM_HEIGHT,
  TAB_ITEM_COLLAPSED_WIDTH,
  TAB_ITEM_HEIGHT,
  TAB_ITEM_MARGIN_HORIZONTAL,
} from "../constants";
import type { TabRoute } from "../useTabActions";
import { DynamicBottomTabBarItem } from "./DynamicBottomTabBarItem";

interface Props extends Pick<BottomTabBarProps, "state" | "descriptors"> {
  /** The tabs that have a place in the bar. */
  names: readonly string[];
  showBack: boolean;
  onPressBack: () => void;
  onPressTab: (route: TabRoute, focused: boolean) => void;
  /** Only the focused tab shows. */
  isCollapsed: boolean;
  /** The user talks to the shopping agent, which belongs to no tab. */
  isAgentSearch: boolean;
  collapsed: SharedValue<number>;
}

/** The way back and the tabs, in a pill. */
export function DynamicBottomTabBarNavigationTabs({
  state,
  descriptors,
  names,
  showBack,
  onPressBack,
  onPressTab,
  isCollapsed,
  isAgentSearch,
  collapsed,
}: Props) {
  const { type } = useTheme();
  return (
    <ElevatedBox
      shadow="l"
      backgroundColor={type === "dark" ? "bg-overlay-fixed-dark-40" : "bg-overlay-fixed-light-60"}
      borderRadius="radius-max"
      flexDirection="row"
      flexShrink={1}
      alignItems="center"
      height={FLOATING_TAB_ITEM_HEIGHT}
      style={styles.pill}
    >
      <GlassBox borderRadius={FLOATING_TAB_ITEM_HEIGHT / 2} />
      <Appearing isShown={showBack}>
        <ScaleFade showing={showBack} width={TAB_ITEM_COLLAPSED_WIDTH}>
          <BackButton width={TAB_ITEM_COLLAPSED_WIDTH} height={TAB_ITEM_HEIGHT} onPress={onPressBack} />
        </ScaleFade>
      </Appearing>
      <HStack flexShrink={1} accessibilityRole={Platform.OS === "ios" ? "tabbar" : "tablist"}>
        {state.routes.map((route, index) => {
          if (!names.includes(route.name)) return null;
          const options = descriptors[route.key]?.options ?? {};
          const focused = index === state.index;
          return (
            <DynamicBottomTabBarItem
              key={route.key}
              route={route}
              options={options}
              focused={focused}
              isHighlighted={focused && !isAgentSearch}
              isCollapsed={isCollapsed}
              collapsed={collapsed}
              tabBarIcon={options.tabBarIcon?.({ focused, color: "", size: 0 })}
              onPress={onPressTab}
            />
          );
        })}
      </HStack>
    </ElevatedBox>
  );
}

const styles = { pill: { paddingHorizontal: TAB_ITEM_MARGIN_HORIZONTAL } };
