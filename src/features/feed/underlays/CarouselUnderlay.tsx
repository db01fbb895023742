import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Text } from "@/shared/components/text/Text";
import { strip } from "./strip";

const READING_TIME = 4000;
const SLIDE = { duration: 400 };

/** Its texts follow each other without end. The longest one sets the height. */
export function CarouselUnderlay({ texts }: { texts: readonly string[] }) {
  const position = useSharedValue(0);
  const count = texts.length;
  useEffect(() => {
    let shown = 0;
    position.set(shown);
    if (count < 2) return;
    const timer = setInterval(() => {
      shown = (shown + 1) % count;
      position.set(withTiming(shown, SLIDE));
    }, READING_TIME);
    return () => clearInterval(timer);
  }, [count, position]);
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: `${-100 * position.get()}%` }] }));

  return (
    <Box overflow="hidden" accessible accessibilityLabel={texts.join("\n")}>
      <ReanimatedBox flexDirection="row" alignItems="center" style={style}>
        {texts.map((text) => (
          <Box key={text} width="100%" flexShrink={0} style={strip}>
            <Text variant="caption" textAlign="center">
              {text}
            </Text>
          </Box>
        ))}
      </ReanimatedBox>
    </Box>
  );
}
