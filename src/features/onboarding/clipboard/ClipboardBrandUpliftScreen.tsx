import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { useTheme } from "@/shared/components/theme/theme";
import { AnimatedTextButton } from "../connect/AnimatedTextButton";
import { BackgroundVideo } from "../connect/BackgroundVideo";
import { BrandUpliftLayout } from "../connect/BrandUpliftLayout";
import { StillPicture } from "../connect/StillPicture";
import { useOnboardingAsset } from "../flow/onboardingAssets";
import { useStepProps } from "../flow/useStepProps";
import type { ClipboardProps } from "./ClipboardStep";
import { useSeen } from "./useSeen";

const FOUND_VIDEO_DURATION = 300;
const ANIMATION = { duration: 400, easing: Easing.out(Easing.cubic) };
/** Points that the order's picture rises by. */
const RISE = 20;

const text = (name: string) => t(`SmartOnboarding.Clipboard.${name}`);

/** Plays a film of a package that is looked for, then one of the package found, and shows the order. */
export function ClipboardBrandUpliftScreen() {
  const { message, orderImageUrl, onSkip, onSeen } = useStepProps<ClipboardProps>();
  const isFound = message === "found";
  /** Also when it has failed, and where there is none. */
  const [isFilmOver, setFilmOver] = useState(false);
  // Some films are long.
  useSeen(isFound, () => setFilmOver(true));
  const isOrderShown = isFound && isFilmOver;
  useSeen(isOrderShown, onSeen);

  return (
    <BrandUpliftLayout
      screenName={PageType.SmartOnboardingClipboardBrandUplift}
      title={text(isFound ? "Found" : "Searching")}
      background={
        <Films
          isFound={isFound}
          onOver={() => setFilmOver(true)}
          orderImageUrl={isOrderShown ? orderImageUrl : undefined}
        />
      }
    >
      <AnimatedTextButton
        variant="tertiary"
        firstText={t("SmartOnboarding.Skip")}
        secondText={text("Continue")}
        showSecondText={isFound}
        onPress={isFound ? onSeen : onSkip}
      />
    </BrandUpliftLayout>
  );
}

interface FilmsProps {
  isFound: boolean;
  onOver: () => void;
  /** Once it is to be seen. */
  orderImageUrl?: string;
}

function Films({ isFound, onOver, orderImageUrl }: FilmsProps) {
  const isReduceMotionEnabled = useReducedMotion();
  const found = useSharedValue(0);
  const foundStyle = useAnimatedStyle(() => ({ opacity: found.get() }));
  useEffect(
    () => found.set(withTiming(isFound ? 1 : 0, { duration: FOUND_VIDEO_DURATION })),
    [found, isFound],
  );

  return (
    <>
      <BackgroundVideo
        imageSource={useOnboardingAsset("searching_image")}
        videoSource={useOnboardingAsset("searching_video")}
      >
        <StillPicture icon="search" />
      </BackgroundVideo>
      <ReanimatedBox style={[StyleSheet.absoluteFill, foundStyle]}>
        <BackgroundVideo
          imageSource={useOnboardingAsset("found_image")}
          videoSource={useOnboardingAsset("found_video")}
          paused={!isFound}
          repeat={false}
          onEnd={onOver}
          onError={onOver}
        >
          <StillPicture icon="checkmark" />
        </BackgroundVideo>
      </ReanimatedBox>
      {!isReduceMotionEnabled && <OrderPicture url={orderImageUrl} />}
    </>
  );
}

function OrderPicture({ url }: { url: string | undefined }) {
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const shown = useSharedValue(0);
  const style = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: RISE * (1 - shown.get()) }],
  }));
  useEffect(() => shown.set(withTiming(url ? 1 : 0, ANIMATION)), [shown, url]);

  return (
    <ReanimatedBox
      testID="orderImageContainer"
      position="absolute"
      left={0}
      right={0}
      top="35%"
      height={100}
      alignItems="center"
      justifyContent="center"
      style={style}
    >
      <Box
        borderRadius="radius-12"
        backgroundColor="bg-fill"
        style={{
          width: 0.22 * width,
          aspectRatio: 1,
          shadowColor: colors["bg-fill-fixed-dark"],
          shadowOffset: { width: 0, height: 0 },
          shadowOpacity: 0.2,
          shadowRadius: 5,
        }}
      >
        {url && <FastImageBox source={{ uri: url }} flex={1} borderRadius="radius-12" />}
      </Box>
    </ReanimatedBox>
  );
}
