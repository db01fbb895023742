import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { Box, type BoxProps } from "./Box";
import { AnimatedFastImage, type MediaSource } from "./FastImage";
import { PlaceholderBox } from "./PlaceholderBox";

interface AnimatedImageBoxProps extends BoxProps {
  source?: MediaSource | null;
  /** Milliseconds; default 250. */
  fadeInDuration?: number;
}

/** A picture from any host that fades in over its placeholder. */
export function AnimatedImageBox({ source, fadeInDuration = 250, ...props }: AnimatedImageBoxProps) {
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Box overflow="hidden" {...props}>
      <PlaceholderBox
        unsetWidth
        unsetHeight
        alignItems="center"
        justifyContent="center"
        style={StyleSheet.absoluteFill}
      />
      <AnimatedFastImage
        source={source}
        style={[styles.filling, style]}
        onLoadEnd={() => opacity.set(withTiming(1, { duration: fadeInDuration }))}
      />
    </Box>
  );
}

const styles = StyleSheet.create({ filling: { width: "100%", height: "100%" } });
