import { useRoute } from "@react-navigation/native";
import { PageType } from "@/core/currentPage/pageType";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { AutomationProvider } from "@/core/lib/accounts";
import { Icon } from "@/shared/components/icons/Icon";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { useOnboardingAsset } from "../flow/onboardingAssets";
import type { StepComponentProps } from "../flow/step";
import { useStepProps } from "../flow/useStepProps";
import { AnimatedTextButton } from "./AnimatedTextButton";
import { BackgroundVideo } from "./BackgroundVideo";
import { BrandUpliftLayout } from "./BrandUpliftLayout";
import { MailboxLogo } from "./MailboxLogo";
import { StillPicture } from "./StillPicture";
import type { ConnectSourceProps } from "./useConnectSource";

type Params = Partial<Pick<StepComponentProps, "remainingStepsCount" | "totalStepsCount">>;

const text = (name: string) => t(`SmartOnboarding.ConnectSource.${name}`);

/** Invites the user to connect one of the mailboxes that the step offers. */
export function ConnectSourceBrandUpliftScreen() {
  const step = useStepProps<ConnectSourceProps>();
  const { remainingStepsCount = 0, totalStepsCount = 1 } = (useRoute().params ?? {}) as Params;
  const openInAppLink = useOpenInAppLink();
  const videoSource = useOnboardingAsset("connect_video");
  const imageSource = useOnboardingAsset("connect_image");

  const button = (provider: AutomationProvider, name: string, onPress: (() => unknown) | undefined) =>
    onPress && (
      <AnimatedTextButton
        firstText={text(name)}
        firstTextIcon={<MailboxLogo of={provider} />}
        loading={step.buttonLoading === provider}
        loadingText={text("Connecting")}
        showSecondText={step.connectSuccess === provider}
        secondText={text("Connected")}
        secondTextIcon={<Icon name="checkmark" color="text-fixed-light" />}
        onPress={onPress}
      />
    );

  return (
    <BrandUpliftLayout
      screenName={PageType.SmartOnboardingConnectSourceBrandUplift}
      title={text("Title")}
      message={text("Message")}
      progress={totalStepsCount > 1 ? 1 - remainingStepsCount / totalStepsCount : undefined}
      onSkip={step.onSkip}
      background={
        <BackgroundVideo imageSource={imageSource} videoSource={videoSource}>
          <StillPicture icon="email" />
        </BackgroundVideo>
      }
    >
      {button(AutomationProvider.google, "Gmail", step.onConnectGmail)}
      {button(AutomationProvider.outlook, "Outlook", step.onConnectOutlook)}
      <Text variant="caption" color="text-secondary" textAlign="center">
        {i18nWithReact("SmartOnboarding.ConnectSource.Privacy", {
          policy: (
            <PressableText
              variant="captionBold"
              color="text"
              onPress={() => openInAppLink(EXTERNAL_LINKS.PRIVACY_POLICY)}
            >
              {text("PrivacyPolicy")}
            </PressableText>
          ),
        })}
      </Text>
    </BrandUpliftLayout>
  );
}
