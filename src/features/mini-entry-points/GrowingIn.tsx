import type { ReactNode } from "react";
import { View } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { INCOMING_EASING } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

/** Makes room for what comes late to the end of a page, and fades it in. */
export function GrowingIn({ children }: { children: ReactNode }) {
  const height = useSharedValue(0);
  const progress = useSharedValue(0);
  const style = useAnimatedStyle(() => ({
    height: progress.get() === 1 ? "auto" : height.get() * progress.get(),
    opacity: progress.get(),
  }));
  return (
    <ReanimatedBox overflow="hidden" style={style}>
      <View
        style={{ flexShrink: 0 }}
        onLayout={({ nativeEvent }) => {
          height.set(nativeEvent.layout.height);
          if (progress.get() === 0) progress.set(withTiming(1, { duration: 300, easing: INCOMING_EASING }));
        }}
      >
        {children}
      </View>
    </ReanimatedBox>
  );
}
