import { t } from "@/core/i18n/translator";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { VStack } from "@/shared/components/layout/Stack";
import { ActionableSheet } from "@/shared/components/sheets/ActionableSheet";
import { Text } from "@/shared/components/text/Text";
import { useTurnOnNotifications } from "@/shop/notifications/useTurnOnNotifications";

interface Props {
  /** Of the product that the user has just saved. */
  imgUrl: string;
  closeSheet: () => void;
}

/** Tells what notifications are good for. */
export function PushNotificationEducationalPromptSheet({ imgUrl, closeSheet }: Props) {
  const turnOn = useTurnOnNotifications();
  const allow = () => {
    closeSheet();
    turnOn();
  };
  return (
    <ActionableSheet
      cta={{ text: t("Notifications.EducationalPrompt.Allow"), onPress: allow }}
      dismissCta={{ variant: "text", text: t("Notifications.EducationalPrompt.Later"), onPress: closeSheet }}
    >
      <VStack alignItems="center" gap="space-12" paddingBottom="space-24">
        {!!imgUrl && (
          <FastImageBox source={{ uri: imgUrl }} width={96} height={96} borderRadius="radius-16" />
        )}
        <Text variant="headerNormal" textAlign="center" accessibilityRole="header">
          {t("Notifications.EducationalPrompt.Title")}
        </Text>
        <Text color="text-secondary" textAlign="center">
          {t("Notifications.EducationalPrompt.Message")}
        </Text>
      </VStack>
    </ActionableSheet>
  );
}
