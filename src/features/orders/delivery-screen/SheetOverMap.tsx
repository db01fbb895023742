import { type ReactNode, useEffect, useState } from "react";
import { useWindowDimensions } from "react-native";
import Animated, {
  scrollTo,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { scheduleOnUI } from "react-native-worklets";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { BottomSheetHandle } from "@/shared/components/sheets/BottomSheetHandle";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  map: ReactNode;
  /** Under the content, such as the tab bar's height. */
  paddingBottom: number;
  children: ReactNode;
}

/** Of the window's height: how much of the map each resting place of the sheet leaves free. */
const SHORT = 0.7;
const MEDIUM = 0.42;
const LARGE = 0.06;

/**
 * A sheet that the user draws up and down over a map, which stands still behind it. Both scroll as one, so that a
 * finger, a wheel and a screen reader all move the sheet.
 */
export function SheetOverMap({ map, paddingBottom, children }: Props) {
  const { height } = useWindowDimensions();
  const { shadowVariants } = useTheme();
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const scrolled = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y));
  const stays = useAnimatedStyle(() => ({ transform: [{ translateY: scrolled.get() }] }));
  const medium = (SHORT - MEDIUM) * height;
  const large = (SHORT - LARGE) * height;
  const [isLaidOut, setLaidOut] = useState(false);

  const moveTo = (offset: number, isAnimated: boolean) =>
    scheduleOnUI(() => {
      "worklet";
      scrollTo(scrollView, 0, offset, isAnimated);
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it opens there, and then the user moves it.
  useEffect(() => {
    if (isLaidOut) moveTo(medium, false);
  }, [isLaidOut]);

  return (
    <Animated.ScrollView
      ref={scrollView}
      onScroll={onScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      snapToOffsets={[0, medium, large]}
      snapToEnd={false}
      decelerationRate="fast"
      contentOffset={{ x: 0, y: medium }}
      onContentSizeChange={(_, contentHeight) => contentHeight > height && setLaidOut(true)}
    >
      <ReanimatedBox position="absolute" left={0} right={0} top={0} height={height * SHORT} style={stays}>
        {map}
      </ReanimatedBox>
      <Box height={height * SHORT - 28} pointerEvents="none" />
      <Box
        backgroundColor="bg-fill"
        borderTopLeftRadius="radius-28"
        borderTopRightRadius="radius-28"
        {...shadowVariants.m}
        style={{ minHeight: height * (1 - LARGE), paddingBottom }}
      >
        <BottomSheetHandle toggleBottomSheet={() => moveTo(scrolled.get() > medium ? 0 : large, true)} />
        <Box paddingHorizontal="space-20" paddingTop="space-16" gap="space-16">
          {children}
        </Box>
      </Box>
    </Animated.ScrollView>
  );
}
