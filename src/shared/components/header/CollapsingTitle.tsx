import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";

interface CollapsingTitleProps {
  title?: string;
  offset?: SharedValue<number>;
  /** Where it stands until something scrolls. */
  top: number;
  color?: ColorToken;
}

/** The large title below a header's row. It moves behind the row as the content scrolls. */
export function CollapsingTitle({ title, offset, top, color }: CollapsingTitleProps) {
  const style = useAnimatedStyle(() => {
    const scrolled = offset?.get() ?? 0;
    return {
      opacity: interpolate(scrolled, [0, HEADER_HEIGHT], [1, 0], "clamp"),
      transform: [{ translateY: interpolate(scrolled, [0, HEADER_HEIGHT], [0, -HEADER_HEIGHT], "clamp") }],
    };
  });
  return (
    <ReanimatedBox
      position="absolute"
      top={top}
      left={0}
      right={0}
      height={HEADER_HEIGHT}
      justifyContent="center"
      paddingHorizontal="screen-margin"
      backgroundColor={color}
      pointerEvents="none"
      style={style}
    >
      <Text variant="headerNormal" numberOfLines={1} maxFontSizeMultiplier={1.3} accessibilityRole="header">
        {title}
      </Text>
    </ReanimatedBox>
  );
}
