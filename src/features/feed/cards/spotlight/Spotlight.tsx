import { useCallback } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { interpolate, useAnimatedProps, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { floatingTabBarHeight } from "@/navigation/tabs/BottomTabBarContext";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { AnimatedBlurView } from "@/shared/components/glass/BlurOverlay";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { useFocusInside } from "@/shared/components/modal/coverage";
import { FADE_THRESHOLD } from "@/shared/components/sheets/spotlightMetrics";
import { OverlayView } from "@/shared/components/small-views/OverlayView";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { ActionPills } from "./ActionPills";
import type { LiftedCard, SpotlightRequest } from "./spotlightContext";
import { spotlightPlacement } from "./spotlightPlacement";
import { useSpotlightMotion } from "./useSpotlightMotion";

interface Props extends SpotlightRequest {
  lifted: LiftedCard;
  dismiss: () => void;
}

const BLUR_INTENSITY = 60;

/** The card above the blurred screen, with its actions beside or below it. */
export function Spotlight({ lifted, actions, componentType, onCardPress, dismiss }: Props) {
  const { layout, component } = lifted;
  const { width, height, pageX, pageY } = layout;
  const { x, y, scale, ...pills } = spotlightPlacement({
    layout,
    componentType,
    actionsCount: actions.length,
    screen: useWindowDimensions(),
    insets: useSafeAreaInsets(),
    tabBarHeight: floatingTabBarHeight.value,
  });
  const { progress, blur, close } = useSpotlightMotion(dismiss);
  const closeByBackButton = useCallback(() => {
    close();
    return true;
  }, [close]);
  useBackHandler(closeByBackButton);

  const blurProps = useAnimatedProps(() => ({ intensity: BLUR_INTENSITY * blur.get() }));
  const placeStyle = useAnimatedStyle(() => ({
    left: interpolate(progress.get(), [0, 1], [pageX, x]),
    top: interpolate(progress.get(), [0, 1], [pageY, y]),
  }));
  const leavesHeader = y < FADE_THRESHOLD;
  const cardStyle = useAnimatedStyle(() => ({
    opacity: leavesHeader ? interpolate(progress.get(), [0, 0.25, 1], [0, 1, 1]) : 1,
    transform: [{ scale: interpolate(progress.get(), [0, 1], [1, scale]) }],
  }));

  return (
    <OverlayView testID="SPOTLIGHT">
      <View
        ref={useFocusInside()}
        role="dialog"
        aria-modal
        tabIndex={-1}
        style={styles.screen}
        onAccessibilityEscape={() => close()}
      >
        <AnimatedBlurView tint="light" animatedProps={blurProps} style={StyleSheet.absoluteFill} />
        <Pressable
          testID="SPOTLIGHT_BACKDROP"
          // Screen readers have the escape gesture, and the tab key the escape key.
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={() => close()}
        />
        <ReanimatedBox
          position="absolute"
          width={width}
          height={height}
          pointerEvents="box-none"
          style={placeStyle}
        >
          <ReanimatedBox style={cardStyle}>
            <Touchable
              testID="SPOTLIGHT_CARD"
              feedback="none"
              accessibilityRole="imagebutton"
              onPress={() => close(onCardPress)}
            >
              {component}
            </Touchable>
          </ReanimatedBox>
          <ActionPills
            {...pills}
            actions={actions}
            cardWidth={width}
            cardHeight={height}
            scale={scale}
            progress={progress}
            dismiss={close}
          />
        </ReanimatedBox>
      </View>
    </OverlayView>
  );
}

const styles = StyleSheet.create({
  // The focus that it gets in a browser needs no mark.
  screen: { flex: 1, outlineWidth: 0, outlineStyle: "solid" },
});
