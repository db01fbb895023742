import { Keyboard, Pressable, StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useFocusInside, useInert } from "@/platform/coverage";
import { useKeyboardState } from "@/platform/keyboard";
import { useDragOverStillContent } from "@/platform/stillContent";
import { useKeyboardOffset } from "@/shared/components/keyboard/useKeyboardOffset";
import { useTheme } from "@/shared/components/theme/theme";
import { ModalKeyboardAvoidingView } from "./ModalKeyboardAvoidingView";
import { ModalScrollView } from "./ModalScrollView";
import { useModalMotion } from "./modalMotion";
import { closeModal, type OpenModal } from "./modalStack";

interface Props {
  modal: OpenModal;
  isOnTop: boolean;
  onAccessibilityEscape: () => void;
}

/** One modal of the stack: its backdrop, and its content where the keyboard leaves it room. */
export function Modal({ modal, isOnTop, onAccessibilityEscape }: Props) {
  const { key, content, options, closing } = modal;
  const { avoidKeyboard, avoidKeyboardWithScrollableContent, onBackdropPress } = options;
  const { colors } = useTheme();
  const keyboard = useKeyboardState();
  const keyboardAnimatedState = useKeyboardOffset();
  const { top } = useSafeAreaInsets();
  const motion = useModalMotion(modal, keyboard.isVisible);
  // The second of two presses on what closes it would act again.
  const isOutOfReach = !isOnTop || Boolean(closing);
  const inertRef = useInert(isOutOfReach);
  const focusRef = useFocusInside();
  useDragOverStillContent(focusRef);

  const close = () => {
    if (closeModal(key)) onBackdropPress?.();
  };
  const pressBackdrop = () => {
    // The second tap of a double tap on what has opened the modal.
    if (!motion.isFullyOpen) return;
    if (!keyboard.isVisible) return close();
    const closeBoth = () => {
      Keyboard.dismiss();
      close();
    };
    if (options.onBackdropKeyboardDismiss) options.onBackdropKeyboardDismiss(closeBoth);
    else Keyboard.dismiss();
  };

  const movingContent = (
    <GestureDetector gesture={motion.pan}>
      <Animated.View
        onLayout={motion.onLayout}
        style={[styles.content, motion.contentStyle]}
        testID="ModalContent"
      >
        <ModalScrollView
          enabled={avoidKeyboard}
          enabledWithScrollableContent={avoidKeyboardWithScrollableContent}
          keyboardShouldPersistTaps={options.keyboardShouldPersistTaps}
        >
          {content}
        </ModalScrollView>
      </Animated.View>
    </GestureDetector>
  );

  const rises = avoidKeyboard || avoidKeyboardWithScrollableContent;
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
          onAccessibilityEscape={onAccessibilityEscape}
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
          {rises ? (
            <ModalKeyboardAvoidingView
              keyboardAnimatedState={keyboardAnimatedState}
              // The column's upper end leaves the screen by the keyboard's height.
              containerStyle={[
                options.containerStyle,
                { paddingTop: top + (keyboard.isVisible ? keyboard.height : 0) },
              ]}
            >
              {movingContent}
            </ModalKeyboardAvoidingView>
          ) : (
            <View style={[styles.area, styles.bottom, options.containerStyle]} pointerEvents="box-none">
              {movingContent}
            </View>
          )}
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
