import { useState } from "react";
import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  onLinkGmail: () => Promise<void>;
  onDismiss: () => void;
}

const textOf = (name: string) => t(`Modals.DeliveryLinkGmailUpsell.${name}`);

export function LinkGmailSheetView({ onLinkGmail, onDismiss }: Props) {
  const [isLinking, setLinking] = useState(false);
  const link = async () => {
    setLinking(true);
    await onLinkGmail();
    setLinking(false);
  };
  return (
    // Very large text needs more room than there is.
    <ScrollView bounces={false} style={{ flexGrow: 0 }}>
      <VStack paddingHorizontal="space-16" paddingTop="space-32">
        <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
          {textOf("Title")}
        </Text>
        <Text variant="bodySmall" textAlign="center" marginTop="space-16" marginBottom="space-32">
          {textOf("Body")}
        </Text>
        <Button
          size="l"
          icon={<Icon name="google-logo" size="m" color="text-fixed-light" />}
          text={textOf("Positive")}
          accessibilityRole="link"
          loading={isLinking}
          onPress={link}
        />
        <VStack marginTop="space-24">
          <Button variant="borderless" text={textOf("Dismiss")} onPress={onDismiss} />
        </VStack>
      </VStack>
    </ScrollView>
  );
}
