import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { STANDARD_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { SplashLogo } from "../splash/SplashLogo";
import { GetStartedMessages } from "./GetStartedMessages";
import { SPINNING_ITEMS_SIZE, SpinningItems } from "./SpinningItems";

interface Props {
  isPlayingAnimation: boolean;
  onAnimationStopped?: () => void;
}

const TEXTS_HEIGHT = 132;
const ARRIVING = { duration: 480, easing: STANDARD_EASING };

/** The splash's logo moves up, and makes room for what the app is about. */
export function GetStartedDefaultCenterView({ isPlayingAnimation, onAnimationStopped }: Props) {
  const { isAccessibleFontScale, scaledDimension } = useTextScaleSettings();
  const textsHeight = scaledDimension(TEXTS_HEIGHT);
  const arrived = useSharedValue(0);
  useEffect(() => arrived.set(withTiming(1, ARRIVING)), [arrived]);
  const logoStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: ((1 - arrived.get()) * textsHeight) / 2 }],
  }));
  const appearing = useAnimatedStyle(() => ({ opacity: arrived.get() }));

  return (
    <VStack flexGrow={1} alignSelf="stretch">
      <Box
        flexGrow={1}
        alignItems="center"
        justifyContent="center"
        minHeight={isAccessibleFontScale ? undefined : SPINNING_ITEMS_SIZE.height}
      >
        {/* Very large texts need the room. */}
        {!isAccessibleFontScale && (
          <ReanimatedBox
            alignItems="center"
            justifyContent="center"
            style={[StyleSheet.absoluteFill, appearing]}
          >
            <SpinningItems isPlaying={isPlayingAnimation} onAnimationStopEnd={onAnimationStopped} />
          </ReanimatedBox>
        )}
        <ReanimatedBox style={logoStyle}>
          <SplashLogo isPlaying={false} />
        </ReanimatedBox>
      </Box>
      <ReanimatedBox
        gap="space-8"
        paddingHorizontal="screen-margin"
        paddingVertical="space-8"
        justifyContent="flex-end"
        style={[{ minHeight: textsHeight }, appearing]}
      >
        <Text variant="heroSmall" textAlign="center" accessibilityRole="header">
          {t("SmartOnboarding.GetStarted.Title")}
        </Text>
        <GetStartedMessages />
      </ReanimatedBox>
    </VStack>
  );
}
