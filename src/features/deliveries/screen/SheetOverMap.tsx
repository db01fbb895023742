import { type ReactNode, useLayoutEffect } from "react";
import { useWindowDimensions } from "react-native";
import Animated, {
  interpolate,
  scrollTo,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { scheduleOnUI } from "react-native-worklets";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { BottomSheetHandle } from "@/shared/components/sheets/BottomSheetHandle";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  map: ReactNode;
  /** Under the content, such as the tab bar's height. */
  paddingBottom: number;
  children: ReactNode;
}

/** Of the window's height: how much of the map the lower resting places of the sheet leave free. */
const SHORT = 0.76;
const MEDIUM = 0.48;
/** Points of the map that lie under the sheet's round corners. */
const OVERLAP = 28;

/**
 * A sheet that the user draws up and down over a map, which stands still behind it and fills the screen, also under
 * its header. Both scroll as one, so that a finger, a wheel and a screen reader all move the sheet.
 */
export function SheetOverMap({ map, paddingBottom, children }: Props) {
  const { height } = useWindowDimensions();
  const { shadowVariants } = useTheme();
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const medium = (SHORT - MEDIUM) * height;
  const scrolled = useSharedValue(medium);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y));
  const stays = useAnimatedStyle(() => ({ transform: [{ translateY: scrolled.get() }] }));
  const headerHeight = HEADER_HEIGHT_WITH_STATUSBAR;
  const large = SHORT * height - OVERLAP - headerHeight;
  // Drawn up all the way, the sheet scrolls on under a header that hides it.
  const header = useAnimatedStyle(() => ({
    opacity: interpolate(scrolled.get(), [large - OVERLAP, large], [0, 1], "clamp"),
  }));

  const moveTo = (offset: number) =>
    scheduleOnUI(() => {
      "worklet";
      scrollTo(scrollView, 0, offset, true);
    });
  // Browsers know no `contentOffset`. It opens there, and then the user moves it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useLayoutEffect(() => scrollView.current?.scrollTo({ y: medium, animated: false }), []);

  return (
    <>
      <Animated.ScrollView
        ref={scrollView}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToOffsets={[0, medium, large]}
        snapToEnd={false}
        decelerationRate="fast"
        contentOffset={{ x: 0, y: medium }}
      >
        <ReanimatedBox position="absolute" left={0} right={0} top={0} height={height * SHORT} style={stays}>
          {map}
        </ReanimatedBox>
        <Box height={height * SHORT - OVERLAP} pointerEvents="none" />
        <Box
          backgroundColor="bg-fill"
          borderTopLeftRadius="radius-28"
          borderTopRightRadius="radius-28"
          {...shadowVariants.m}
          style={{ minHeight: height - headerHeight, paddingBottom }}
        >
          <BottomSheetHandle toggleBottomSheet={() => moveTo(scrolled.get() > medium ? 0 : large)} />
          <Box paddingHorizontal="space-20" paddingTop="space-16" gap="space-16">
            {children}
          </Box>
        </Box>
      </Animated.ScrollView>
      <ReanimatedBox
        position="absolute"
        left={0}
        right={0}
        top={0}
        height={headerHeight}
        backgroundColor="bg-fill"
        pointerEvents="none"
        style={header}
      />
    </>
  );
}
