import { StyleSheet } from "react-native";
import {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { tovoCashIncentiveDataTransformer } from "@/features/store/cash-offer/cashAnnouncements";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { useWayBack } from "@/features/store/header/useWayBack";
import { useStoreScreenContext } from "@/features/store/page/context";
import { useShowsContents } from "@/features/store/page/useShowsContents";
import { playImpact } from "@/platform/haptics";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Header } from "@/shared/components/header/Header";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { ShownWhile } from "@/shared/components/motion/ShownWhile";
import { useMinisStandaloneHeaderChrome } from "@/shop/minis/useMinisStandaloneHeaderChrome";
import { MerchantLockup } from "@/shop/store/MerchantLockup";
import { StoreScreenNavigationBarExtras } from "./StoreScreenNavigationBarExtras";
import { useStoreButtons } from "./useStoreButtons";

const REVEAL = { duration: 250, easing: Easing.bezier(0.25, 1, 0.5, 1) };
/** In points, above its place. */
const COMES_FROM = -150;

/** Buttons that float over the store's picture. Once its name has left the page, a bar takes it up. */
export function StoreScreenNavigationBar() {
  const { ineligible, scrollY, lockupLayoutY, navigationBarHeight } = useStoreScreenContext();
  const { top } = useSafeAreaInsets();
  const buttons = useStoreButtons();
  const wayBack = useWayBack();
  const showsContents = useShowsContents();

  /** Nothing else says whose page it is. */
  const isWithoutName = !!ineligible.value;
  const isRevealed = useDerivedValue(() => {
    const nameY = lockupLayoutY.get();
    return isWithoutName || (nameY > 0 && scrollY.get() > nameY - top);
  });
  useAnimatedReaction(
    // Without a name it is there by itself, and not by the user's scrolling.
    () => !isWithoutName && isRevealed.get(),
    (is, was) => {
      if (is && was === false) scheduleOnRN(playImpact, "light");
    },
  );
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isRevealed.get() ? 0 : COMES_FROM, REVEAL) }],
  }));
  return (
    <>
      <ShownWhile
        signal={isRevealed}
        is
        animation={REVEAL}
        position="absolute"
        top={0}
        left={0}
        right={0}
        zIndex={1}
        onLayout={({ nativeEvent }) => navigationBarHeight.set(nativeEvent.layout.height)}
      >
        <ReanimatedBox style={sliding}>{(isWithoutName || showsContents) && <Bar />}</ReanimatedBox>
      </ShownWhile>
      <ShownWhile signal={isRevealed} is={false} animation={REVEAL} pointerEvents="box-none">
        <Header right={buttons} wayBack={wayBack} />
      </ShownWhile>
    </>
  );
}

function Bar() {
  const { presentedReze, cashOffer } = useStoreScreenContext();
  const wayBack = useWayBack();
  const hasLine = useMinisStandaloneHeaderChrome();
  const backgroundColor = useStoreScreenColors().adjustedBackgroundColor.value;
  const { name, visualTheme, featuredIn, productReviewAnalytics } = presentedReze.value ?? {};
  return (
    <NavigationHeader
      style={{ backgroundColor }}
      borderBottomWidth={hasLine ? StyleSheet.hairlineWidth : undefined}
      borderColor="border"
      wayBack={wayBack}
      titleComponent={
        <MerchantLockup
          rezeName={name ?? ""}
          image={visualTheme?.logoImage}
          avatarSize="s"
          showTovoCash={!!tovoCashIncentiveDataTransformer(cashOffer.value).incentive}
          featuredIn={featuredIn}
          productReviewAnalytics={productReviewAnalytics}
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
        />
      }
      rightElements={<StoreScreenNavigationBarExtras placement="navigationBar" />}
    />
  );
}
