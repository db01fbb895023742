import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { checkPermissions, openNotificationSettings } from "@/platform/notifications";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { VStack } from "@/shared/components/layout/Stack";
import { ActionableSheet } from "@/shared/components/sheets/ActionableSheet";
import { Text } from "@/shared/components/text/Text";
import { useRequestPermissionAndDeviceRegister } from "@/shop/notifications/useRequestPermissionAndDeviceRegister";

interface Props {
  /** Of the product that the user has just saved. */
  imgUrl: string;
  closeSheet: () => void;
}

/** Tells what notifications are good for. */
export function PushNotificationEducationalPromptSheet({ imgUrl, closeSheet }: Props) {
  const requestPermission = useRequestPermissionAndDeviceRegister();
  const allow = () => {
    closeSheet();
    safeFireAndForget(async () => {
      // The system asks only once.
      if ((await checkPermissions()) === "rejected") await openNotificationSettings();
      else await requestPermission();
    });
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
