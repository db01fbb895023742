import { Platform, StyleSheet } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props<Value extends string> {
  tabs: readonly { value: Value; title: string }[];
  selectedValue: Value;
  onSelect: (value: Value) => void;
}

const SPRING = { damping: 10, stiffness: 300, overshootClamping: true };

/** Tabs that share the width. A finger that slides along them selects each that it passes. */
export function SegmentedTabBar<Value extends string>({ tabs, selectedValue, onSelect }: Props<Value>) {
  const selected = tabs.findIndex(({ value }) => value === selectedValue);
  const tabWidth = useSharedValue(0);
  const style = useAnimatedStyle(
    () => ({
      width: tabWidth.get(),
      transform: [{ translateX: withSpring(selected * tabWidth.get(), SPRING) }],
    }),
    [selected],
  );
  const { send } = useActions(() => ({
    select(index: number) {
      const tab = tabs[index];
      if (tab && tab.value !== selectedValue) onSelect(tab.value);
    },
  }));
  const slide = usePanGesture({
    activeOffsetX: [-8, 8],
    failOffsetY: [-12, 12],
    onUpdate: ({ x }) => {
      if (tabWidth.get()) scheduleOnRN(send.select, Math.floor(x / tabWidth.get()));
    },
  });

  return (
    <GestureDetector gesture={slide}>
      <HStack
        accessibilityRole={Platform.OS === "ios" ? undefined : "tablist"}
        marginHorizontal="screen-margin"
        borderRadius="radius-max"
        backgroundColor="bg-fill-secondary"
        onLayout={({ nativeEvent }) => tabWidth.set(nativeEvent.layout.width / tabs.length)}
      >
        <ReanimatedBox pointerEvents="none" padding="space-2" style={[StyleSheet.absoluteFill, style]}>
          <Box flex={1} borderRadius="radius-max" backgroundColor="bg-fill-inverse" />
        </ReanimatedBox>
        {tabs.map(({ value, title }, index) => (
          <Touchable
            key={value}
            feedback="opacity"
            accessibilityRole={Platform.OS === "ios" ? "button" : "tab"}
            accessibilityState={{ selected: index === selected }}
            onPress={() => send.select(index)}
            style={styles.tab}
          >
            <Text
              variant="buttonSmall"
              color={index === selected ? "text-inverse" : "text"}
              textAlign="center"
              numberOfLines={1}
              maxFontSizeMultiplier={1.5}
            >
              {title}
            </Text>
          </Touchable>
        ))}
      </HStack>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, minHeight: 40, paddingHorizontal: 4, justifyContent: "center" },
});
