import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { useActions } from "@/core/state/hooks";
import { INCOMING_EASING, STANDARD_EASING } from "@/core/theme/motion";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { BackgroundVideo } from "../connect/BackgroundVideo";
import { StillPicture } from "../connect/StillPicture";
import { useDisableButtons } from "../flow/flowState";
import { useOnboardingAsset } from "../flow/onboardingAssets";
import { skipAction } from "../flow/skipAction";
import { useStepProps } from "../flow/useStepProps";
import type { EnablePushProps } from "./EnablePushStep";
import { OrderDetailsCard } from "./OrderDetailsCard";

const SCALE_IN = { duration: 320, easing: INCOMING_EASING };
const BEFORE_THE_CARD = 200;
const FADE_IN = { duration: 240, easing: INCOMING_EASING };
const BOUNCE = { duration: 180, easing: STANDARD_EASING };

/** Shows what the user would be told about their order. */
export function EnablePushWithOrderScreen() {
  const { onEnable, onSkip, order } = useStepProps<EnablePushProps>();
  const { buttonsDisabled } = useDisableButtons();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const [isVideoPlaying, setVideoPlaying] = useState(false);
  const imageSource = useOnboardingAsset("enable_push_image");
  const videoSource = useOnboardingAsset("enable_push_video");

  const scaleIn = useSharedValue(0);
  const fadeIn = useSharedValue(0);
  const bounce = useSharedValue(0.9);
  const contentStyle = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(scaleIn.get(), [0, 1], [0.9, 1]) }],
  }));
  const cardStyle = useAnimatedStyle(() => ({
    opacity: fadeIn.get(),
    transform: [{ scale: bounce.get() }],
  }));

  const { send } = useActions(() => ({
    arrived() {
      setVideoPlaying(true);
      fadeIn.set(withDelay(BEFORE_THE_CARD, withTiming(1, FADE_IN)));
      bounce.set(withDelay(BEFORE_THE_CARD, withSequence(withTiming(1.04, BOUNCE), withTiming(1, BOUNCE))));
    },
  }));
  useEffect(
    () => scaleIn.set(withTiming(1, SCALE_IN, (isDone) => isDone && scheduleOnRN(send.arrived))),
    [scaleIn, send],
  );

  return (
    <ScrollableLayout
      screenName={PageType.SmartOnboardingEnablePushWithOrder}
      renderAfterInteraction={false}
      headerOptions={{
        title: "",
        rightActions: [skipAction(onSkip)],
      }}
    >
      <ReanimatedBox flexGrow={1} gap="space-24" style={contentStyle}>
        <VStack gap="space-16" marginTop="space-16">
          <Text variant="headerNormal" textAlign="center" accessibilityRole="header">
            {t("SmartOnboarding.EnablePush.Title")}
          </Text>
          <Text variant="bodyLarge" textAlign="center">
            {t("SmartOnboarding.EnablePush.Message")}
          </Text>
        </VStack>
        <Box
          flexGrow={1}
          minHeight={isAccessibleFontScale ? undefined : 300}
          justifyContent="flex-end"
          padding="space-16"
          {...accessibilityParams("decorative element")}
        >
          <Box borderRadius="radius-20" overflow="hidden" style={StyleSheet.absoluteFill}>
            <BackgroundVideo imageSource={imageSource} videoSource={videoSource} paused={!isVideoPlaying}>
              <Box flex={1} backgroundColor="bg-fill-brand-tertiary" style={styles.aboveTheCard}>
                <StillPicture icon="bell-filled" />
              </Box>
            </BackgroundVideo>
          </Box>
          <ReanimatedBox style={cardStyle}>
            <OrderDetailsCard order={order} />
          </ReanimatedBox>
        </Box>
        <Button
          size="l"
          text={t("SmartOnboarding.EnablePush.Button")}
          loading={buttonsDisabled}
          onPress={onEnable}
        />
      </ReanimatedBox>
    </ScrollableLayout>
  );
}

const styles = StyleSheet.create({ aboveTheCard: { paddingBottom: 88 } });
