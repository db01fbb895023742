import { useEffect, useState } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { AutomationProvider } from "@/core/lib/accounts";
import { FADE_ANIMATION } from "@/core/theme/motion";
import { useOpenEmailApp } from "@/features/order-import/forwarding/useOpenEmailApp";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { CardboardBoxes } from "../connect/CardboardBoxes";
import { MailboxLogo } from "../connect/MailboxLogo";
import type { AutomationProps } from "./AutomationWithEmailVerificationStep";

const text = (name: string, values?: { email?: string }) => t(`SmartOnboarding.Automation.${name}`, values);

export function AutomationWithEmailVerificationView({
  email,
  orderImageUrl,
  onConnectGmail,
  onConnectOutlook,
  onSendLink,
  buttonLoading,
  isSendingLink,
  isLinkSent,
}: Partial<AutomationProps>) {
  const [isPlaying, setPlaying] = useState(false);
  const openEmailApp = useOpenEmailApp();
  const shown = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: shown.get() }));
  useEffect(() => shown.set(withTiming(1, FADE_ANIMATION)), [shown]);

  const stage = isLinkSent ? "Sent" : email ? "Known" : "Unknown";
  const connectButton = (provider: AutomationProvider, name: string, onPress: (() => unknown) | undefined) =>
    onPress && (
      <Button
        size="l"
        variant={isLinkSent ? "tertiary" : "primary"}
        text={text(name)}
        icon={<MailboxLogo of={provider} />}
        loading={buttonLoading === provider}
        onPress={onPress}
      />
    );

  return (
    <ReanimatedBox flexGrow={1} style={style}>
      <VStack gap="space-16" marginTop="space-32" accessibilityLiveRegion="polite">
        <Text variant="headerNormal" textAlign="center" accessibilityRole="header">
          {text(`${stage}.Title`)}
        </Text>
        <Text variant="bodyLarge" textAlign="center">
          {text(`${stage}.Message`, { email })}
        </Text>
      </VStack>
      <VStack flexGrow={1} alignItems="center" justifyContent="center" paddingVertical="space-24">
        <CardboardBoxes
          rows={2}
          imageUrl={orderImageUrl}
          isPlaying={isPlaying}
          onReady={() => setPlaying(true)}
        />
      </VStack>
      <VStack gap="space-12">
        {isLinkSent && <Button size="l" text={text("OpenMail")} onPress={openEmailApp} />}
        {connectButton(AutomationProvider.google, "Gmail", onConnectGmail)}
        {connectButton(AutomationProvider.outlook, "Outlook", onConnectOutlook)}
        {email && (
          <Button
            size="l"
            variant="borderless"
            text={text(isLinkSent ? "SendAgain" : "SendLink")}
            loading={isSendingLink}
            onPress={onSendLink}
          />
        )}
      </VStack>
    </ReanimatedBox>
  );
}
