import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { TYPEAHEAD_INPUT_Z_INDEX } from "@/navigation/tabs/constants";
import { ReanimatedElevatedBox } from "@/shared/components/box/ElevatedBox";
import { useKeyboardOffset, useKeyboardProgress } from "@/shared/components/keyboard/useKeyboardOffset";

/** Points between the input and the keyboard. */
const DISTANCE_FROM_BOTTOM_AT_REST = 8;
/** Hidden, the input lies so much lower. Any further, and browsers would scroll the page to it when it gets the focus. */
const HIDDEN_TRANSLATE_DISTANCE = 8;
/** The background reaches so far below the screen's edge, that nothing shines through while the keyboard moves. */
const SLIVER_BUFFER = 24;

interface Props {
  /** From 0 (hidden) to 1. */
  showing: SharedValue<number>;
  onHeightChange: (height: number) => void;
  children: ReactNode;
}

/** Holds the input at the lower edge of the screen, and above the keyboard. */
export function DynamicTypeaheadInput({ showing, onHeightChange, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const keyboardOffset = useKeyboardOffset();
  const keyboardProgress = useKeyboardProgress();
  const style = useAnimatedStyle(() => {
    const shown = showing.get();
    const inset = interpolate(
      keyboardProgress.get(),
      [0, 1],
      [Math.max(bottom, DISTANCE_FROM_BOTTOM_AT_REST), DISTANCE_FROM_BOTTOM_AT_REST],
      "clamp",
    );
    const down = (1 - shown) * HIDDEN_TRANSLATE_DISTANCE + keyboardOffset.get() + SLIVER_BUFFER;
    return {
      opacity: shown,
      paddingBottom: inset + SLIVER_BUFFER,
      transform: [{ scale: interpolate(shown, [0, 1], [0.8, 1], "clamp") }, { translateY: down }],
    };
  }, [bottom, showing, keyboardOffset, keyboardProgress]);
  return (
    <ReanimatedElevatedBox
      shadow="xsSurface"
      zIndex={TYPEAHEAD_INPUT_Z_INDEX}
      paddingHorizontal="space-12"
      paddingTop="space-8"
      borderTopLeftRadius="radius-28"
      borderTopRightRadius="radius-28"
      onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height - SLIVER_BUFFER)}
      style={[styles.bottom, style]}
    >
      {children}
    </ReanimatedElevatedBox>
  );
}

const styles = StyleSheet.create({ bottom: { position: "absolute", left: 0, right: 0, bottom: 0 } });
