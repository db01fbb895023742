import { StyleSheet } from "react-native";
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { playImpact } from "@/platform/haptics";
import { ReanimatedElevatedBox } from "@/shared/components/box/ElevatedBox";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { GlassBox } from "@/shared/components/glass/GlassBox";
import { Icon } from "@/shared/components/icons/Icon";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import {
  ANIMATION_STATE_COLLAPSED,
  ANIMATION_STATE_EXPANDED,
  FLOATING_TAB_ITEM_HEIGHT,
  FLOATING_TAB_ITEM_WIDTH,
} from "../constants";
import { DynamicBottomTabBarPlaceholderText } from "./DynamicBottomTabBarPlaceholderText";

interface Props {
  collapsed: SharedValue<number>;
  placeholderText: string;
  /** The text is what the user has searched for. */
  isQuery?: boolean;
  onPress: () => void;
}

const MAX_WIDTH = 320;
const SHAPES = [ANIMATION_STATE_COLLAPSED, ANIMATION_STATE_EXPANDED];

/** Opens the search: a wide field while the bar is collapsed, else a round button. */
export function DynamicBottomTabBarSearchButton({ collapsed, placeholderText, isQuery, onPress }: Props) {
  const fieldStyle = useAnimatedStyle(() => ({
    maxWidth: interpolate(collapsed.get(), SHAPES, [MAX_WIDTH, FLOATING_TAB_ITEM_WIDTH], "clamp"),
  }));
  const textStyle = useAnimatedStyle(() => ({
    opacity: interpolate(collapsed.get(), SHAPES, [1, 0], "clamp"),
  }));
  return (
    <ReanimatedElevatedBox
      shadow="l"
      flexGrow={1}
      flexShrink={1}
      flexBasis={FLOATING_TAB_ITEM_WIDTH}
      minWidth={FLOATING_TAB_ITEM_WIDTH}
      height={FLOATING_TAB_ITEM_HEIGHT}
      borderRadius="radius-max"
      style={fieldStyle}
    >
      <GlassBox borderRadius={FLOATING_TAB_ITEM_HEIGHT / 2} />
      <TouchableWithScale
        testID="search-open"
        accessibilityRole="search"
        accessibilityLabel={placeholderText}
        onPressIn={() => playImpact()}
        onPress={() => onPress()}
        style={styles.touchable}
      >
        <ReanimatedBox flexDirection="row" alignItems="center" gap="space-4" style={styles.content}>
          <Icon name="search" size="xl" color="text" />
          <ReanimatedBox flex={1} overflow="hidden" style={textStyle}>
            <DynamicBottomTabBarPlaceholderText
              placeholderText={placeholderText}
              color={isQuery ? "text" : undefined}
            />
          </ReanimatedBox>
        </ReanimatedBox>
      </TouchableWithScale>
    </ReanimatedElevatedBox>
  );
}

const styles = StyleSheet.create({
  touchable: { flex: 1, borderRadius: FLOATING_TAB_ITEM_HEIGHT / 2, overflow: "hidden" },
  // So the icon stands in the middle of the round button, and stays where it is when that grows.
  content: { flex: 1, paddingHorizontal: 16 },
});
