import type { ReactNode } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { ForwardingAddress } from "./ForwardingAddress";
import { ForwardingIllustration } from "./ForwardingIllustration";
import { useOpenEmailApp } from "./useOpenEmailApp";

const headerTitle = () => t("EmailForwarding.Title.experiment");

/** How an order gets into the app by the mail about it. */
export function EmailForwardingInfoScreen({ route: { params } }: { route: { params: { email: string } } }) {
  const { email } = params;
  const openEmailApp = useOpenEmailApp();
  const openInAppLink = useOpenInAppLink();
  return (
    <ScrollableLayout
      screenName={PageType.EmailForwardingInfo}
      headerOptions={{ title: headerTitle(), accessibilityLabel: headerTitle() }}
      contentContainerStyle={{ flexGrow: 1, paddingTop: Spacing["space-24"], gap: Spacing["space-24"] }}
    >
      <ForwardingIllustration />
      <Box flexGrow={1}>
        <Step number={1}>{t("EmailForwarding.Steps.Open")}</Step>
        <Step number={2}>{t("EmailForwarding.Steps.Forward")}</Step>
        <ForwardingAddress email={email} pageType={PageType.EmailForwardingInfo} />
        <Step number={3}>{t("EmailForwarding.Steps.Wait")}</Step>
      </Box>
      <VStack gap="space-8">
        <Button size="l" text={t("EmailForwarding.OpenEmailApp")} onPress={() => void openEmailApp()} />
        <Button
          variant="text"
          text={t("EmailForwarding.LearnMore")}
          onPress={() => void openInAppLink(EXTERNAL_LINKS.TRACK_ORDERS)}
        />
      </VStack>
    </ScrollableLayout>
  );
}

const Step = ({ number, children }: { number: number; children: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" minHeight={62} marginTop="space-16">
    <Box width="12%" alignItems="center">
      <Text variant="sectionTitle" color="text-brand">
        {number}
      </Text>
    </Box>
    <Text flex={1} variant="bodySmall" paddingLeft="space-16" paddingRight="space-24">
      {children}
    </Text>
  </Box>
);
