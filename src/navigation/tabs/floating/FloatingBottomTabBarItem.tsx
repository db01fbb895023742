import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import { memo } from "react";
import { Platform, StyleSheet } from "react-native";
import { playImpact } from "@/platform/haptics";
import { HStack } from "@/shared/components/layout/Stack";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { TAB_ITEM_HEIGHT, TAB_ITEM_WIDTH } from "../constants";
import { GrowingIcon } from "../icons/GrowingIcon";
import type { TabRoute } from "../useTabActions";

interface Props {
  /** The key and name of its route, which is a new object after each step inside the tab. */
  id: string;
  name: string;
  label: string | undefined;
  getIcon: BottomTabNavigationOptions["tabBarIcon"];
  focused: boolean;
  onPress: (route: TabRoute, focused: boolean) => void;
}

export const FloatingBottomTabBarItem = memo(function FloatingBottomTabBarItem({
  id,
  name,
  label,
  getIcon,
  focused,
  onPress,
}: Props) {
  return (
    <Touchable
      testID={`tab-item-${name}`}
      accessibilityLabel={label}
      accessibilityRole={Platform.OS === "ios" ? "button" : "tab"}
      accessibilityState={{ selected: focused }}
      onPressIn={() => playImpact()}
      onPress={() => onPress({ key: id, name }, focused)}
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
        <GrowingIcon>{getIcon?.({ focused, color: "", size: 0 })}</GrowingIcon>
      </HStack>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  // Very small phones squeeze the items.
  item: { flexShrink: 1 },
});
