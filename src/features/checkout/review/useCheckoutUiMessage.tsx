import { useState } from "react";
import { Platform, StyleSheet } from "react-native";
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useActions } from "@/core/state/hooks";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { BlurOverlay } from "@/shared/components/glass/BlurOverlay";
import { useTheme } from "@/shared/components/theme/theme";
import type { CheckoutMessage } from "@/shop/storefront/checkoutMessages";

const EASING = Easing.bezier(0.3, 0.5, 0.5, 1);

/** Dims the app's own parts of the screen with the page's modal, which then seems to cover them too. */
export function useCheckoutUiMessage() {
  const { type: theme } = useTheme();
  /** Unknown until the page first has one: only then the blur is worth drawing. */
  const [isModalOpen, setModalOpen] = useState<boolean>();
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const { send } = useActions(() => ({
    processUiMessage({ type, payload }: NonNullable<CheckoutMessage["checkout_ui"]>) {
      if (type !== "modal_open" && type !== "modal_close") return;
      const isOpening = type === "modal_open";
      setModalOpen(isOpening);
      opacity.set(
        withTiming(isOpening ? 1 : 0, { duration: Number(payload?.duration) || 0, easing: EASING }),
      );
    },
  }));

  const modalOverlay = (
    <ReanimatedBox
      testID="CHECKOUT_MODAL_OVERLAY"
      pointerEvents={isModalOpen ? "auto" : "none"}
      style={[styles.overlay, style]}
    >
      {Platform.OS === "ios" && isModalOpen !== undefined && (
        <BlurOverlay isBlurred={isModalOpen} blurAmount={6} blurType={theme === "dark" ? "dark" : "light"} />
      )}
    </ReanimatedBox>
  );
  return { modalOverlay, processUiMessage: send.processUiMessage };
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.6)" },
});
