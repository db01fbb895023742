import { type ReactNode, type Ref, useImperativeHandle } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { EXIT_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Carousel, type CarouselProps } from "./Carousel";

export interface DismissibleCarouselHandle {
  /** Resolves when it is out of sight. */
  collapse: () => Promise<void>;
  /** Takes a collapse back. */
  restore: () => void;
}

interface Props<Item> extends Omit<CarouselProps<Item>, "ref"> {
  ref: Ref<DismissibleCarouselHandle>;
  /** What the cards keep to the sides, and below them. In points. */
  horizontalPadding: number;
  /** Stands above the cards and goes with them. */
  title?: ReactNode;
  /** The same below them. */
  footer?: ReactNode;
}

const COLLAPSE = { duration: 250, easing: EXIT_EASING };
/** Points: how far it slides up on its way. */
const SLIDE = 30;

/** A carousel that can leave the page. */
export function DismissibleCarousel<Item>({
  ref,
  horizontalPadding,
  title,
  footer,
  ...carousel
}: Props<Item>) {
  /** 1 while it is shown, 0 when it has gone. */
  const heightMultiplier = useSharedValue(1);
  useImperativeHandle(ref, () => ({
    collapse: () =>
      new Promise((resolve) => {
        const finish = () => resolve();
        heightMultiplier.set(withTiming(0, COLLAPSE, () => scheduleOnRN(finish)));
      }),
    restore: () => heightMultiplier.set(1),
  }));
  const style = useAnimatedStyle(() => {
    const shown = heightMultiplier.get();
    return {
      height: shown > 0 ? "auto" : 0,
      opacity: shown,
      transform: [{ translateY: shown * SLIDE - SLIDE }],
    };
  });
  return (
    <ReanimatedBox overflow="hidden" style={style}>
      <Box style={{ paddingBottom: horizontalPadding }}>
        {title}
        <Carousel {...carousel} />
        {footer}
      </Box>
    </ReanimatedBox>
  );
}
