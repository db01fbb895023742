import { BorderRadii, Box, HEADER_BORDER_RADIUS, ReanimatedBox, SheetHeader } from "@app/minis-sdk";
import type { ReadonlySignal } from "@preact/signals-react";
import { type ReactNode, useEffect, useMemo } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useActions } from "@/core/state/hooks";
import { onBackButton } from "@/platform/backButton";
import { useFocusInside } from "@/platform/coverage";
import { SafeAreaView } from "../SafeAreaView";
import { BottomSheetHandleBar, HANDLE_HEIGHT } from "./BottomSheetHandle";
import { SheetContext } from "./SheetBody";
import { type MovingSheet, useSheetMotion } from "./useSheetMotion";

export interface BottomSheetProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

export interface ShownSheet extends MovingSheet {
  variant?: "header" | "handle";
  headerText?: string;
}

interface Props extends BottomSheetProps {
  shown: ReadonlySignal<ShownSheet>;
}

/** Covers its parent while it is drawn. */
export function BottomSheetView({ shown, children, containerStyle }: Props) {
  const { variant, headerText, ...moving } = shown.value;
  const { gestures, styles: animated, isRaised, close, toggle } = useSheetMotion(moving);
  const { positionOne } = moving.snapPoints;
  const surroundings = useMemo(() => ({ isRaised, positionOne }), [isRaised, positionOne]);
  const radius = variant && (variant === "handle" ? HANDLE_HEIGHT / 2 : BorderRadii[HEADER_BORDER_RADIUS]);
  const focusRef = useFocusInside();
  const isFocused = useIsScreenFocused();
  const { send } = useActions(() => ({
    pressBack() {
      close();
      return true;
    },
  }));
  useEffect(() => (isFocused ? onBackButton(send.pressBack) : undefined), [isFocused, send]);

  return (
    <View
      ref={focusRef}
      role="dialog"
      aria-modal
      tabIndex={-1}
      style={styles.area}
      pointerEvents="box-none"
      onAccessibilityEscape={close}
    >
      <Pressable
        testID="BottomSheetBackdrop"
        accessible={false}
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={close}
        {...hideFromAccessibility(true)}
      >
        <ReanimatedBox style={[StyleSheet.absoluteFill, animated.backdrop]}>
          <Box backgroundColor="backgrounds-overlay" style={StyleSheet.absoluteFill} />
        </ReanimatedBox>
      </Pressable>
      <SafeAreaView style={StyleSheet.absoluteFill} pointerEvents="box-none">
        <Box flex={1} marginTop="s" pointerEvents="box-none">
          <View style={[styles.clipped, containerStyle]} pointerEvents="box-none">
            <GestureDetector gesture={gestures.pan}>
              <ReanimatedBox
                flex={1}
                overflow="hidden"
                // Between two places, the header could stand off the body by a part of a point.
                backgroundColor={variant && "backgrounds-regular"}
                style={[{ borderTopLeftRadius: radius, borderTopRightRadius: radius }, animated.sheet]}
              >
                {variant === "header" && (
                  <SheetHeader headerText={headerText} onPressClose={close} onPressHeaderText={toggle} />
                )}
                {variant === "handle" && <BottomSheetHandleBar toggleBottomSheet={toggle} />}
                <GestureDetector gesture={gestures.body}>
                  <View style={styles.clipped}>
                    <SheetContext value={surroundings}>{children}</SheetContext>
                  </View>
                </GestureDetector>
              </ReanimatedBox>
            </GestureDetector>
          </View>
        </Box>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  // The focus that it gets in a browser needs no mark.
  area: { ...StyleSheet.absoluteFill, outlineWidth: 0, outlineStyle: "solid" },
  clipped: { flex: 1, overflow: "hidden" },
});
