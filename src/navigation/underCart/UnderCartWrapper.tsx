import { type ReactNode, useCallback, useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import {
  clamp,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from "react-native-reanimated";
import { useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { t } from "@/core/i18n/translator";
import { ReanimatedElevatedBox } from "@/shared/components/box/ElevatedBox";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { Appearing } from "../tabs/Appearing";
import { FloatingToasts } from "../toasts/FloatingToasts";
import { useAppState } from "./appState";
import { UnderCart } from "./UnderCart";

interface Props {
  /** How far the page is lifted: 0 while it covers the cart, negative above. */
  translateY: SharedValue<number>;
  onShowingToast: (isShowing: boolean) => void;
  children: ReactNode;
}

const SPRING = { stiffness: 220, damping: 28, mass: 1, overshootClamping: true };
/** What stays of the lifted page, below the status bar. */
const STRIP_HEIGHT = 52;
/** Dragged down by more than this part of the way, the page closes over the cart. */
const CLOSING_PART = 0.25;
/** Seconds that a released page would drift on. */
const DRIFT = 0.5;

/** The page with its tabs lies over the cart and is lifted to show it, all but a strip to bring it back by. */
export function UnderCartWrapper({ translateY, onShowingToast, children }: Props) {
  const { underCartState, closeUnderCart } = useAppState();
  const isOpen = underCartState.value.open;
  const [wasOpened, setWasOpened] = useState(false);
  if (isOpen && !wasOpened) setWasOpened(true);

  const stripHeight = useSafeAreaInsets().top + STRIP_HEIGHT;
  const openPosition = stripHeight - useSafeAreaFrame().height;
  useEffect(() => {
    translateY.set(withSpring(isOpen ? openPosition : 0, SPRING));
  }, [isOpen, openPosition, translateY]);

  const closeByHand = useCallback(() => closeUnderCart(true), [closeUnderCart]);

  const startY = useSharedValue(0);
  const drag = usePanGesture({
    testID: "UnderCartPan",
    enabled: isOpen,
    onActivate: () => startY.set(translateY.get()),
    onUpdate: ({ translationY }) => {
      translateY.set(clamp(startY.get() + translationY, openPosition, 0));
    },
    onDeactivate: ({ velocityY }) => {
      const spring = { ...SPRING, velocity: velocityY };
      const projected = translateY.get() + DRIFT * velocityY;
      if (projected < openPosition * (1 - CLOSING_PART)) translateY.set(withSpring(openPosition, spring));
      else
        translateY.set(
          withSpring(0, spring, (isDone) => {
            if (isDone) scheduleOnRN(closeByHand);
          }),
        );
    },
  });

  const pageStyle = useAnimatedStyle(() => {
    const corner = interpolate(translateY.get(), [-80, 0], [28, 0], "clamp");
    return {
      transform: [{ translateY: translateY.get() }],
      borderBottomLeftRadius: corner,
      borderBottomRightRadius: corner,
    };
  });
  const stripStyle = useAnimatedStyle(
    () => ({ opacity: interpolate(translateY.get(), [openPosition, openPosition / 2], [1, 0], "clamp") }),
    [openPosition],
  );

  return (
    <>
      {wasOpened && (
        <Appearing isShown={isOpen} style={[StyleSheet.absoluteFill, { paddingTop: stripHeight }]}>
          <UnderCart />
        </Appearing>
      )}
      <ReanimatedElevatedBox flex={1} shadow="l" overflow="hidden" style={pageStyle}>
        <Appearing isShown={!isOpen} flex={1}>
          {children}
        </Appearing>
        {isOpen && (
          <GestureDetector gesture={drag}>
            <ReanimatedBox
              position="absolute"
              left={0}
              right={0}
              bottom={0}
              height={stripHeight}
              backgroundColor="bg-fill"
              style={stripStyle}
            >
              <CloseStrip onPress={closeByHand} />
            </ReanimatedBox>
          </GestureDetector>
        )}
      </ReanimatedElevatedBox>
      <FloatingToasts onShowingToast={onShowingToast} />
    </>
  );
}

function CloseStrip({ onPress }: { onPress: () => void }) {
  useBackHandler(
    useCallback(() => {
      onPress();
      return true;
    }, [onPress]),
  );
  return (
    <Touchable onPress={onPress} style={styles.strip}>
      <Text variant="buttonMedium" numberOfLines={1} maxFontSizeMultiplier={1.5}>
        {t("MainNavigationTabs.CloseCart")}
      </Text>
      <Icon name="down-chevron" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: STRIP_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
  },
});
