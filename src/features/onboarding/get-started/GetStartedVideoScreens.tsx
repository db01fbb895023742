import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { BackgroundVideo } from "../connect/BackgroundVideo";
import { BrandUpliftLayout } from "../connect/BrandUpliftLayout";
import { StillPicture } from "../connect/StillPicture";
import { useDisableButtons } from "../flow/flowState";
import { useOnboardingAsset } from "../flow/onboardingAssets";
import { useStepProps } from "../flow/useStepProps";
import { PoweredBy } from "../splash/PoweredBy";
import { StartFooter } from "../splash/StartFooter";
import { type GetStartedProps, VIDEO_ASSET } from "./GetStartedStep";

interface Props {
  screenName: PageType;
  onSkip?: () => void;
}

function GetStartedVideo(props: Props) {
  const { onGetStarted } = useStepProps<GetStartedProps>();
  const { buttonsDisabled } = useDisableButtons();
  const imageSource = useOnboardingAsset("get_started_image");
  const videoSource = useOnboardingAsset(VIDEO_ASSET);
  return (
    <BrandUpliftLayout
      {...props}
      title={t("SmartOnboarding.GetStarted.Title")}
      background={
        <BackgroundVideo imageSource={imageSource} videoSource={videoSource}>
          <StillPicture icon="favorites-filled" />
        </BackgroundVideo>
      }
    >
      <StartFooter isStarting={buttonsDisabled} onStart={() => onGetStarted?.()} />
      <PoweredBy />
    </BrandUpliftLayout>
  );
}

// Reports know each of the two by the other's name.

export const GetStartedVideoScreen = () => (
  <GetStartedVideo screenName={PageType.SmartOnboardingGetStartedVideoSkippable} />
);

export function GetStartedVideoSkippableScreen() {
  const { onSkip } = useStepProps<GetStartedProps>();
  return <GetStartedVideo screenName={PageType.SmartOnboardingGetStartedVideo} onSkip={onSkip} />;
}
