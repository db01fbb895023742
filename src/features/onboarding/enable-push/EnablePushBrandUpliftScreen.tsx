import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { BackgroundVideo } from "../connect/BackgroundVideo";
import { BrandUpliftLayout } from "../connect/BrandUpliftLayout";
import { StillPicture } from "../connect/StillPicture";
import { useDisableButtons } from "../flow/flowState";
import { useOnboardingAsset } from "../flow/onboardingAssets";
import { useStepProps } from "../flow/useStepProps";
import type { EnablePushProps } from "./EnablePushStep";

export function EnablePushBrandUpliftScreen() {
  const { onEnable, onSkip } = useStepProps<EnablePushProps>();
  const { buttonsDisabled } = useDisableButtons();
  const imageSource = useOnboardingAsset("enable_push_image");
  const videoSource = useOnboardingAsset("enable_push_video");
  return (
    <BrandUpliftLayout
      screenName={PageType.SmartOnboardingEnablePushWithOrder}
      title={t("SmartOnboarding.EnablePush.Title")}
      message={t("SmartOnboarding.EnablePush.Message")}
      onSkip={onSkip}
      background={
        <BackgroundVideo imageSource={imageSource} videoSource={videoSource}>
          <StillPicture icon="bell-filled" />
        </BackgroundVideo>
      }
    >
      <Button
        size="l"
        text={t("SmartOnboarding.EnablePush.Button")}
        loading={buttonsDisabled}
        onPress={onEnable}
      />
    </BrandUpliftLayout>
  );
}
