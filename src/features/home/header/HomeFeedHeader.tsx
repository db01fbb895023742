import { interpolate, interpolateColor, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { NotificationIconContainer } from "@/features/home/bell/NotificationIconContainer";
import { useHomeHeaderAnimation } from "@/features/shopping-event/banner/headerAnimation";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HeaderGradient } from "@/shared/components/gradient/HeaderGradient";
import { TovoWordmark } from "@/shared/components/icons/logos";
import { HEADER_HEIGHT, HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { Spacing } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { TovoCashHeaderButton } from "@/shop/rewards/TovoCashHeaderButton";
import { AccountHeaderButton } from "./AccountHeaderButton";
import { MIN_TOP_INSET } from "./useFeedHeaderOffset";

interface Props {
  /** How far the feed has scrolled. */
  scrollY: SharedValue<number>;
  onLogoPress: () => void;
  /** The shopping event's banner stands above. */
  topBannerEnabled: boolean;
  /** It is known what else stands above. */
  isPlaced: boolean;
}

/** Between the shopping event's banner and the logo, in points. */
export const SPACE_UNDER_BANNER = 20;

const LOGO_HEIGHT = 26;
const LOGO_WIDTH = 80;

/** The logo and the ways to cash, notifications and account, floating over the feed. */
export function HomeFeedHeader({ scrollY, onLogoPress, topBannerEnabled, isPlaced }: Props) {
  const { top } = useSafeAreaInsets();
  const { colors } = useTheme();
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const { animatedShoppingEventBannerHeight, contentShoppingEventBannerHeight } = useHomeHeaderAnimation();
  const slide = useAnimatedStyle(() => ({
    // Seen before what stands above has its height, the buttons would move away under a finger.
    opacity: isPlaced && (!topBannerEnabled || contentShoppingEventBannerHeight.get() > 0) ? 1 : 0,
    transform: [{ translateY: animatedShoppingEventBannerHeight.get() }],
  }));
  const raised = useRaisedStyle(scrollY);
  const marginTop = topBannerEnabled ? SPACE_UNDER_BANNER : Math.max(MIN_TOP_INSET, top);

  return (
    <ReanimatedBox
      testID="header-container"
      position="absolute"
      top={0}
      left={0}
      right={0}
      zIndex={999}
      paddingBottom="space-40"
      overflow="hidden"
      pointerEvents="box-none"
      borderTopLeftRadius={topBannerEnabled ? "radius-28" : "radius-none"}
      borderTopRightRadius={topBannerEnabled ? "radius-28" : "radius-none"}
      style={slide}
    >
      {/* Neither the event's banner nor the feed's texts show behind the logo, and the first title stays clear. */}
      <Box position="absolute" top={0} left={0} right={0} bottom={Spacing["space-40"]} pointerEvents="none">
        <HeaderGradient minOpaqueHeight={marginTop + (HEADER_HEIGHT + LOGO_HEIGHT) / 2} />
      </Box>
      <HStack
        testID="header-content-container"
        pointerEvents="box-none"
        style={{ marginTop }}
        height={HEADER_HEIGHT}
        paddingHorizontal="screen-margin"
        alignItems="center"
        justifyContent="space-between"
      >
        <Touchable activeOpacity={0.8} accessibilityLabel={t("Home.TovoLogoTitle")} onPress={onLogoPress}>
          <TovoWordmark width={LOGO_WIDTH} height={LOGO_HEIGHT} color={colors["text-brand"]} />
        </Touchable>
        <HStack gap="space-8" alignItems="center">
          <TovoCashHeaderButton variant="pill" style={raised} />
          <NotificationIconContainer size="l" style={raised} />
          {!hasDynamicTabBar && <AccountHeaderButton />}
        </HStack>
      </HStack>
    </ReanimatedBox>
  );
}

/** The buttons rise from the page as the feed comes under them. */
function useRaisedStyle(scrollY: SharedValue<number>) {
  const { type, colors, shadowVariants } = useTheme();
  const range = useConst(() => [HEADER_HEIGHT_WITH_STATUSBAR - 24, HEADER_HEIGHT_WITH_STATUSBAR]);
  const fills = [colors["bg-fill-secondary"], colors[type === "dark" ? "bg-fill-secondary" : "bg-fill"]];
  const { shadowOpacity, shadowRadius, shadowOffset, elevation } = shadowVariants.m;
  return useAnimatedStyle(() => {
    const rise = interpolate(scrollY.get(), range, [0, 1], "clamp");
    return {
      backgroundColor: interpolateColor(rise, [0, 1], fills),
      shadowColor: "#000",
      shadowOffset,
      shadowRadius,
      shadowOpacity: rise * shadowOpacity,
      elevation: rise * elevation,
    };
  });
}
