import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import type { ReactNode } from "react";
import { Platform, StyleSheet } from "react-native";
import { playImpact } from "@/platform/haptics";
import { HStack } from "@/shared/components/layout/Stack";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { TAB_ITEM_HEIGHT, TAB_ITEM_WIDTH } from "../constants";
import { GrowingIcon } from "../icons/GrowingIcon";
import type { TabRoute } from "../useTabActions";

interface Props {
  route: TabRoute;
  options: BottomTabNavigationOptions;
  focused: boolean;
  tabBarIcon: ReactNode;
  onPress: (route: TabRoute, focused: boolean) => void;
}

export const FloatingBottomTabBarItem = ({ route, options, focused, tabBarIcon, onPress }: Props) => (
  <Touchable
    testID={`tab-item-${route.name}`}
    accessibilityLabel={options.tabBarAccessibilityLabel}
    accessibilityRole={Platform.OS === "ios" ? "button" : "tab"}
    accessibilityState={{ selected: focused }}
    onPressIn={() => playImpact()}
    onPress={() => onPress(route, focused)}
    borderless
    style={styles.item}
  >
    <HStack
      width={TAB_ITEM_WIDTH}
      maxWidth="100%"
      height={TAB_ITEM_HEIGHT}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-max"
      backgroundColor={focused ? "bg-overlay-highlight" : undefined}
    >
      <GrowingIcon>{tabBarIcon}</GrowingIcon>
    </HStack>
  </Touchable>
);

const styles = StyleSheet.create({
  // Very small phones squeeze the items.
  item: { flexShrink: 1 },
});
