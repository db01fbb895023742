import { useRef } from "react";
import { StyleSheet } from "react-native";
import { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useScreenFocus } from "@/core/currentPage/useScreenFocus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { IntersectionObserver } from "@/platform/visibility/IntersectionObserver";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImage } from "@/shared/components/images/FastImage";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useShouldShowGiftOverlay } from "./useShouldShowGiftOverlay";

const FRAMES: { readonly [name: string]: number } = {
  frame1: require("./images/gift-1.svg"),
  frame2: require("./images/gift-2.svg"),
  frame3: require("./images/gift-3.svg"),
  frame4: require("./images/gift-4.svg"),
  frame5: require("./images/gift-5.svg"),
  frame6: require("./images/gift-6.svg"),
};
const FRAME_COUNT = Object.keys(FRAMES).length;
const OPENING = { duration: 60 * FRAME_COUNT };
const WAIT = 2000;
/** How far its bow rises above the card. */
const BOW_HEIGHT = 70;

/** Wraps a section's card as a gift, which opens by itself or when pressed. */
export function GiftOverlay(props: BoxProps) {
  const { shouldShow, shouldAllowAnimation, markAsShown } = useShouldShowGiftOverlay();
  return shouldShow ? <Gift {...props} opensByItself={shouldAllowAnimation} onOpened={markAsShown} /> : null;
}

interface GiftProps extends BoxProps {
  opensByItself: boolean;
  onOpened: () => void;
}

function Gift({ opensByItself, onOpened, style, ...props }: GiftProps) {
  const progress = useSharedValue(0);
  const hasStarted = useRef(false);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isFocused = useScreenFocus();
  const { send } = useActions(() => ({
    open() {
      if (hasStarted.current) return;
      hasStarted.current = true;
      progress.set(
        withTiming(FRAME_COUNT, OPENING, (isFinished) => {
          if (isFinished) scheduleOnRN(onOpened);
        }),
      );
    },
  }));

  return (
    // There is one a day: it waits for somebody to see it.
    <IntersectionObserver
      active={opensByItself && isFocused}
      visibleThreshold={0.5}
      onEnter={() => {
        pending.current = setTimeout(send.open, WAIT);
      }}
      onLeave={() => clearTimeout(pending.current)}
      style={styles.place}
    >
      <Touchable
        feedback="none"
        accessibilityLabel={t("SectionCard.GiftA11yLabel")}
        onPress={send.open}
        style={StyleSheet.absoluteFill}
      >
        <Box
          testID="GiftOverlay"
          alignItems="center"
          justifyContent="center"
          borderRadius="radius-16"
          overflow="hidden"
          {...props}
          style={[StyleSheet.absoluteFill, style]}
        >
          {Object.entries(FRAMES).map(([name, source], index) => (
            <Frame key={name} source={source} index={index} progress={progress} />
          ))}
        </Box>
      </Touchable>
    </IntersectionObserver>
  );
}

interface FrameProps {
  source: number;
  index: number;
  progress: SharedValue<number>;
}

/** All frames are there from the start, and only their opacity changes. */
function Frame({ source, index, progress }: FrameProps) {
  const style = useAnimatedStyle(() => ({ opacity: Math.floor(progress.get()) === index ? 1 : 0 }));
  return (
    <ReanimatedBox style={[StyleSheet.absoluteFill, style]}>
      <FastImage source={source} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </ReanimatedBox>
  );
}

const styles = StyleSheet.create({ place: { ...StyleSheet.absoluteFill, top: -BOW_HEIGHT, zIndex: 1000 } });
