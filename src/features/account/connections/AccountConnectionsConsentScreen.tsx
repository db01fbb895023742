import { type ReactNode, useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useSafeAddGmailAccount } from "@/features/order-import/gmail/useSafeAddGmailAccount";
import { useAddOutlookAccount } from "@/features/order-import/outlook/useAddOutlookAccount";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useLeaveScreen } from "@/navigation/useLeaveScreen";
import { Button } from "@/shared/components/buttons/Button";
import type { IconName } from "@/shared/components/icons/types";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { BenefitRow } from "./BenefitRow";
import { ClientLogo } from "./ClientLogo";
import { ConnectionVisual } from "./ConnectionVisual";
import { clientNameOf, getClientCopy, getClientTrackingSourceCopy } from "./clientCopy";
import { useAvailableConnections, useEstablishedConnections } from "./connectionLists";
import { PartnerLogo } from "./PartnerLogo";
import { useAccountConnection } from "./useAccountConnection";

interface Props {
  /** A partner's, or a kind of mailbox. */
  route: { params: { handle: string } };
}

/** Tells what will be shared before the user agrees on the other side's page. */
export const AccountConnectionsConsentScreen = ({ route: { params } }: Props) =>
  getClientTrackingSourceCopy(params.handle) ? (
    <MailboxConsent kind={params.handle} />
  ) : (
    <PartnerConsent handle={params.handle} />
  );

const textOf = (name: string, params?: object) =>
  t(`Account.AccountConnections.Consent.${name}`, { ...params });

function PartnerConsent({ handle }: { handle: string }) {
  const { openConnectionPopup, connectionLoading } = useAccountConnection(handle);
  const openInAppLink = useOpenInAppLink();
  const leave = useLeaveScreen();
  const offered = useAvailableConnections().connections.find((connection) => connection.handle === handle);
  const isConnected = useEstablishedConnections().connections.some(
    (connection) => connection.handle === handle && !connection.disconnected,
  );
  const copy = getClientCopy(handle);
  const clientName = clientNameOf(handle);
  const terms = offered?.tosUrl;
  return (
    <ConsentLayout
      title={textOf("Title", { clientName })}
      logo={<PartnerLogo handle={handle} logoUrl={offered?.logoUrl} />}
      description={copy?.descriptionFull ?? textOf("Description", { clientName })}
      benefits={
        copy
          ? [
              [copy.scopeLogo, copy.scope],
              ["privacy-shield", copy.disconnectDescription],
            ]
          : []
      }
    >
      <Button
        size="l"
        text={textOf(isConnected ? "Connected" : "CTA")}
        disabled={isConnected}
        loading={connectionLoading}
        onPress={() => openConnectionPopup(leave)}
      />
      {terms && (
        <Button
          variant="text"
          text={textOf("Terms", { clientName })}
          accessibilityRole="link"
          onPress={() => openInAppLink(terms)}
        />
      )}
    </ConsentLayout>
  );
}

function MailboxConsent({ kind }: { kind: string }) {
  const safeAddGmailAccount = useSafeAddGmailAccount();
  const addOutlookAccount = useAddOutlookAccount();
  const leave = useLeaveScreen();
  const [isConnecting, setConnecting] = useState(false);
  const copy = getClientTrackingSourceCopy(kind);
  if (!copy) return null;

  const connect = async () => {
    setConnecting(true);
    const isConnected =
      kind === "GmailAccount"
        ? !(await safeAddGmailAccount()).error
        : (await addOutlookAccount()) === "success";
    setConnecting(false);
    if (isConnected) leave();
  };
  const { benefitOne, benefitTwo, benefitThree } = copy.consent;
  return (
    <ConsentLayout
      title={copy.consent.title}
      logo={<ClientLogo clientName={copy.clientName} size="xxl" />}
      description={copy.consent.description}
      benefits={[
        ["order", benefitOne],
        ["bell", benefitTwo],
        ["privacy-shield", benefitThree],
      ]}
    >
      <Button size="l" text={copy.consent.cta} loading={isConnecting} onPress={connect} />
    </ConsentLayout>
  );
}

interface LayoutProps {
  title: string;
  logo: ReactNode;
  description: string;
  benefits: [icon: IconName, text: string][];
  children: ReactNode;
}

const ConsentLayout = ({ title, logo, description, benefits, children }: LayoutProps) => (
  <ScrollableLayout
    screenName={PageType.AccountSettings}
    headerOptions={{ title: "" }}
    contentContainerStyle={{ paddingTop: Spacing["space-24"], gap: Spacing["space-32"] }}
  >
    <ConnectionVisual arc size={56}>
      {logo}
    </ConnectionVisual>
    <VStack gap="space-8">
      <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
      <Text variant="bodySmall" color="text-secondary" textAlign="center">
        {description}
      </Text>
    </VStack>
    {benefits.length > 0 && (
      <VStack gap="space-16">
        {benefits.map(([icon, text]) => (
          <BenefitRow key={text} icon={icon} text={text} />
        ))}
      </VStack>
    )}
    <VStack gap="space-8">{children}</VStack>
  </ScrollableLayout>
);
