import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { AutomationProvider } from "@/core/lib/accounts";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useOnboardingAsset } from "../flow/onboardingAssets";
import { skipAction } from "../flow/skipAction";
import { useStepProps } from "../flow/useStepProps";
import type { ConnectMailboxProps } from "./ConnectMailboxStep";
import { ConnectPlatform } from "./ConnectPlatform";
import { MailboxLogo } from "./MailboxLogo";

interface Props {
  screenName: PageType;
  provider: AutomationProvider;
  /** Gives the screen's texts. */
  text: (name: string) => string;
  connect: "onConnectGmail" | "onConnectOutlook";
}

const nothing = () => undefined;

function ConnectMailbox({ screenName, provider, text, connect }: Props) {
  const step = useStepProps<ConnectMailboxProps>();
  const subtitle = useOnboardingAsset("subtitle");
  return (
    <ScrollableLayout
      screenName={screenName}
      renderAfterInteraction={false}
      headerOptions={{
        title: "",
        rightActions: [skipAction(step.onSkip, text("SkipA11yLabel"))],
      }}
    >
      <ConnectPlatform
        header={text("Header")}
        description={subtitle ?? text("Description")}
        buttonText={text("Button")}
        buttonIcon={<MailboxLogo of={provider} />}
        footer={text("Footer")}
        onConnect={() => void step[connect]?.()}
        isLoading={step.isLoading ?? false}
        orderImage={step.orderImage}
        isPlayingAnimation={step.isPlayingAnimation ?? false}
        onComponentReady={step.onComponentReady ?? nothing}
      />
    </ScrollableLayout>
  );
}

export const ConnectGoogleScreen = () => (
  <ConnectMailbox
    screenName={PageType.SmartOnboardingConnectGmail}
    provider={AutomationProvider.google}
    text={(name) => t(`SmartOnboarding.ConnectGoogle.${name}`)}
    connect="onConnectGmail"
  />
);

export const ConnectOutlookScreen = () => (
  <ConnectMailbox
    screenName={PageType.SmartOnboardingConnectOutlook}
    provider={AutomationProvider.outlook}
    text={(name) => t(`SmartOnboarding.ConnectOutlook.${name}`)}
    connect="onConnectOutlook"
  />
);
