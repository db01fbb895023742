import { Keyboard, Pressable, StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useFocusInside, useInert } from "@/platform/coverage";
import { useKeyboardState } from "@/platform/keyboard";
import { useDragOverStillContent } from "@/platform/stillContent";
import { useTheme } from "../theme/theme";
import { useModalMotion } from "./modalMotion";
import type { ModalStack, OpenModal } from "./modalStack";

interface Props {
  modal: OpenModal;
  stack: ModalStack;
  isOnTop: boolean;
}

/** One modal of the stack, with what darkens the mini behind it. */
export function ModalView({ modal, stack, isOnTop }: Props) {
  const { id, content, options, closing } = modal;
  const { colors } = useTheme();
  const { isVisible: isKeyboardOpen } = useKeyboardState();
  const motion = useModalMotion(modal, stack, isKeyboardOpen);
  // The second of two presses on what closes it would act again.
  const isOutOfReach = !isOnTop || Boolean(closing);
  const inertRef = useInert(isOutOfReach);
  const focusRef = useFocusInside();
  useDragOverStillContent(focusRef);

  const close = () => stack.close(id, "animated");
  const pressBackdrop = () => {
    // The second tap of a double tap on what has opened the modal.
    if (!motion.isFullyOpen) return;
    if (isKeyboardOpen) Keyboard.dismiss();
    else close();
  };

  return (
    <>
      {/* The second tap of a double tap on what closes it would press the page. */}
      {closing && <View collapsable={false} style={StyleSheet.absoluteFill} />}
      <View
        ref={inertRef}
        style={StyleSheet.absoluteFill}
        pointerEvents={closing ? "none" : "box-none"}
        {...(isOutOfReach && hideFromAccessibility(true))}
      >
        <View
          ref={focusRef}
          role="dialog"
          aria-modal
          tabIndex={-1}
          style={styles.area}
          pointerEvents="box-none"
          onAccessibilityEscape={close}
        >
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              { backgroundColor: colors["bg-overlay-fixed-dark-40"] },
              motion.backdropStyle,
            ]}
          >
            <Pressable
              testID="ModalBackdrop"
              // For screen readers and the tab key there are the escape gesture, the back button and the escape key.
              accessible={false}
              tabIndex={-1}
              style={StyleSheet.absoluteFill}
              onPress={pressBackdrop}
            />
          </Animated.View>
          <View style={[styles.area, options.containerStyle ?? styles.bottom]} pointerEvents="box-none">
            <GestureDetector gesture={motion.pan}>
              <Animated.View
                testID="ModalContent"
                onLayout={motion.onLayout}
                style={[styles.content, motion.contentStyle]}
              >
                {content}
              </Animated.View>
            </GestureDetector>
          </View>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // The focus that it gets in a browser needs no mark.
  area: { flex: 1, outlineWidth: 0, outlineStyle: "solid" },
  bottom: { justifyContent: "flex-end" },
  content: { flexShrink: 1, maxHeight: "100%" },
});
