import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { BackgroundVideo } from "../connect/BackgroundVideo";
import { BrandUpliftLayout } from "../connect/BrandUpliftLayout";
import { useOnboardingAsset } from "../flow/onboardingAssets";
import { useStepProps } from "../flow/useStepProps";
import { SplashLogo } from "../splash/SplashLogo";
import { StartFooter } from "../splash/StartFooter";
import type { GetStartedBrandUpliftProps } from "./GetStartedBrandUpliftStep";
import { getStartedMessages } from "./GetStartedMessages";
import { VIDEO_ASSET } from "./GetStartedStep";
import { SpinningItems } from "./SpinningItems";

export function GetStartedBrandUpliftScreen() {
  const { isLoading = false, isSkippable, onSkip, onGetStarted } = useStepProps<GetStartedBrandUpliftProps>();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const imageSource = useOnboardingAsset("get_started_image");
  const videoSource = useOnboardingAsset(VIDEO_ASSET);
  return (
    <BrandUpliftLayout
      screenName={PageType.SmartOnboardingGetStartedBrandUplift}
      title={t("SmartOnboarding.GetStarted.Title")}
      message={getStartedMessages().join(" ")}
      onSkip={isSkippable ? onSkip : undefined}
      background={
        <BackgroundVideo imageSource={imageSource} videoSource={videoSource}>
          {/* Very large texts would leave a piece of it. */}
          {!isAccessibleFontScale && (
            <Box flex={1} alignItems="center" justifyContent="center">
              <SpinningItems isPlaying={!isLoading} />
              <Box position="absolute">
                <SplashLogo isPlaying={false} />
              </Box>
            </Box>
          )}
        </BackgroundVideo>
      }
    >
      <StartFooter isStarting={isLoading} onStart={() => onGetStarted?.()} />
    </BrandUpliftLayout>
  );
}
