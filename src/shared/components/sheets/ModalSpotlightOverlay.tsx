import { type ReactNode, useCallback } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { type SharedValue, useAnimatedProps } from "react-native-reanimated";
import { useFocusInside } from "@/platform/coverage";
import { AnimatedBlurView } from "@/shared/components/glass/BlurOverlay";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { OverlayView } from "@/shared/components/small-views/OverlayView";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  /** How much the screen is blurred, from 0 to 1. */
  blur: SharedValue<number>;
  /** The user pressed beside the children or went back. The owner takes the overlay away when it has gone. */
  onClose: () => void;
  children: ReactNode;
}

const BLUR_INTENSITY = 60;

/** Lies over the whole screen and blurs it, around what was lifted off it. */
export function ModalSpotlightOverlay({ blur, onClose, children }: Props) {
  const { type } = useTheme();
  useBackHandler(
    useCallback(() => {
      onClose();
      return true;
    }, [onClose]),
  );
  // A blur that is partly transparent loses its effect: it grows instead.
  const blurProps = useAnimatedProps(() => ({ intensity: BLUR_INTENSITY * blur.get() }));

  return (
    <OverlayView testID="SPOTLIGHT">
      <View
        ref={useFocusInside()}
        role="dialog"
        aria-modal
        tabIndex={-1}
        style={styles.screen}
        onAccessibilityEscape={() => onClose()}
      >
        <AnimatedBlurView tint={type} animatedProps={blurProps} style={StyleSheet.absoluteFill} />
        <Pressable
          testID="SPOTLIGHT_BACKDROP"
          // Screen readers have the escape gesture, and the tab key the escape key.
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={() => onClose()}
        />
        {children}
      </View>
    </OverlayView>
  );
}

const styles = StyleSheet.create({
  // The focus that it gets in a browser needs no mark.
  screen: { flex: 1, outlineWidth: 0, outlineStyle: "solid" },
});
