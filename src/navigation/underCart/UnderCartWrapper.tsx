import { useComputed } from "@preact/signals-react";
import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useCallback, useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import type { SharedValue } from "react-native-reanimated";
import { useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { InSightContext } from "@/platform/visibility/IntersectionObserver";
import { ReanimatedElevatedBox } from "@/shared/components/box/ElevatedBox";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { clipped } from "@/shared/components/layout/clipped";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { Appearing } from "../tabs/Appearing";
import { FloatingToasts } from "../toasts/FloatingToasts";
import { useAppState } from "./appState";
import { UnderCart } from "./UnderCart";
import { usePageLift } from "./usePageLift";

interface Props {
  /** How far the page is lifted: 0 while it covers the cart, negative above. */
  translateY: SharedValue<number>;
  onShowingToast: (isShowing: boolean) => void;
  children: ReactNode;
}

/** What stays of the lifted page, below the status bar. */
const STRIP_HEIGHT = 52;

/** The page with its tabs lies over the cart and is lifted to show it, all but a strip to bring it back by. */
export function UnderCartWrapper({ translateY, onShowingToast, children }: Props) {
  const { underCartState, closeUnderCart } = useAppState();
  const isOpen = underCartState.value.open;
  const [wasOpened, setWasOpened] = useState(false);
  if (isOpen && !wasOpened) setWasOpened(true);

  const stripHeight = useSafeAreaInsets().top + STRIP_HEIGHT;
  const { height } = useSafeAreaFrame();
  const openPosition = stripHeight - height;
  const closeByHand = useCallback(() => closeUnderCart(true), [closeUnderCart]);
  const { isInPlace, drag, pressToClose, pageStyle, stripStyle } = usePageLift({
    translateY,
    isOpen,
    openPosition,
    closeByHand,
  });
  // The page hides the cart. Lifted off it, the page has on the screen what lies below its end, and nobody sees that.
  const isCartInSight = useComputed(() => underCartState.value.open);
  const isPageInSight = useComputed(() => isInPlace.value && !underCartState.value.open);

  // Whoever comes to the tabs next, perhaps another user, finds the page and not the cart.
  useEffect(() => () => closeUnderCart(), [closeUnderCart]);

  const { isFocused } = useNavigation();
  useBackHandler(
    useCallback(() => {
      // A checkout may cover the cart.
      if (!isOpen || !isFocused()) return false;
      closeByHand();
      return true;
    }, [isOpen, isFocused, closeByHand]),
  );

  return (
    <>
      {wasOpened && (
        <Appearing
          isShown={isOpen}
          backgroundColor="bg"
          style={[StyleSheet.absoluteFill, { paddingTop: stripHeight }]}
        >
          <InSightContext value={isCartInSight}>
            <UnderCart />
          </InSightContext>
        </Appearing>
      )}
      <ReanimatedElevatedBox flex={1} shadow="l" overflow={clipped} style={pageStyle}>
        <Appearing isShown={!isOpen} flex={1}>
          <InSightContext value={isPageInSight}>{children}</InSightContext>
        </Appearing>
        {isOpen && (
          <GestureDetector gesture={drag}>
            <ReanimatedBox
              backgroundColor="bg-fill"
              style={[styles.strip, { height: stripHeight }, stripStyle]}
            >
              <Touchable onPress={pressToClose} style={styles.close}>
                <Text variant="buttonMedium" numberOfLines={1} maxFontSizeMultiplier={1.5}>
                  {t("MainNavigationTabs.CloseCart")}
                </Text>
                <Icon name="down-chevron" />
              </Touchable>
            </ReanimatedBox>
          </GestureDetector>
        )}
      </ReanimatedElevatedBox>
      <FloatingToasts onShowingToast={onShowingToast} />
    </>
  );
}

const styles = StyleSheet.create({
  strip: { position: "absolute", left: 0, right: 0, bottom: 0, justifyContent: "flex-end" },
  close: {
    height: STRIP_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
  },
});
