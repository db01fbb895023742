import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { ANIMATION_DURATION_SHORT, EXIT_EASING, INCOMING_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconSize } from "@/shared/components/icons/sizes";
import type { IconName } from "@/shared/components/icons/types";
import type { ColorToken } from "@/shared/components/theme/theme";

export const NAV_ICON_SIZE: IconSize = "xl";

interface Props {
  name: IconName;
  filledName: IconName;
  filled: boolean;
  /** Default "text-tertiary". */
  color?: ColorToken;
  /** Default "text". */
  filledColor?: ColorToken;
}

/** An icon that fades between its outline and its filled drawing. */
export function NavigationTabIcon({
  name,
  filledName,
  filled,
  color = "text-tertiary",
  filledColor = "text",
}: Props) {
  const filling = useSharedValue(filled ? 1 : 0);
  useEffect(() => {
    const easing = filled ? INCOMING_EASING : EXIT_EASING;
    filling.set(withTiming(filled ? 1 : 0, { duration: ANIMATION_DURATION_SHORT, easing }));
  }, [filled, filling]);
  const outlineStyle = useAnimatedStyle(() => ({ opacity: 1 - filling.get() }));
  const filledStyle = useAnimatedStyle(() => ({ opacity: filling.get() }));

  return (
    <Box>
      <ReanimatedBox style={outlineStyle}>
        <Icon name={name} size={NAV_ICON_SIZE} color={color} />
      </ReanimatedBox>
      <ReanimatedBox style={[StyleSheet.absoluteFill, filledStyle]}>
        <Icon name={filledName} size={NAV_ICON_SIZE} color={filledColor} />
      </ReanimatedBox>
    </Box>
  );
}
