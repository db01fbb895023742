import { currentLanguageTag, t } from "@/core/i18n/translator";
import { getAvailabilityChallenge } from "@/features/product/drops/challenges";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import type { NotificationsPermission } from "@/platform/notifications/types";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { type BuyerPicture, DropRegistrationProfilePicture } from "./DropRegistrationProfilePicture";

interface Props extends BuyerPicture {
  productDrop: ProductDropFragment;
  /** Absent until it is known. */
  permission: NotificationsPermission | undefined;
  onDeviceSettings?: () => void;
  onEnablePushNotification?: () => void;
}

/** When the drop starts, and how not to miss it. */
export function InfoRegistered({
  productDrop,
  permission,
  onDeviceSettings,
  onEnablePushNotification,
  ...picture
}: Props) {
  const { colors } = useTheme();
  const texts = "Products.Drops.RegistrationInfo.Registered";
  const date = startDateText(productDrop);
  const lead = permission === "authorized" ? "DescriptionBold" : "NotificationBold";
  const ask =
    permission === "undetermined"
      ? { text: "NotificationUndetermined", label: "CTANotifications", onPress: onEnablePushNotification }
      : permission === "rejected"
        ? { text: "NotificationRejected", label: "CTASettings", onPress: onDeviceSettings }
        : undefined;
  return (
    <VStack testID="DROP_REGISTRATION_INFO_REGISTERED" alignItems="center" gap="space-12">
      <DropRegistrationProfilePicture type="solid" {...picture} />
      <Text variant="sectionTitle" color="text-fixed-light" textAlign="center" accessibilityRole="header">
        {t(`${texts}.Title`)}
      </Text>
      <Text variant="caption" color="text-fixed-light" textAlign="center">
        <Text variant="captionBold">{t(`${texts}.${lead}`)}</Text>{" "}
        {ask ? t(`${texts}.${ask.text}`) : date && t(`${texts}.Description`, { date })}
      </Text>
      {ask?.onPress && (
        <Button
          testID="DROP_REGISTRATION_INFO_REGISTERED_BUTTON"
          variant="outlined"
          text={t(`${texts}.${ask.label}`)}
          color="text-fixed-light"
          style={{ backgroundColor: colors["bg-overlay-fixed-light-20"], borderWidth: 0 }}
          onPress={ask.onPress}
        />
      )}
    </VStack>
  );
}

/** As in "Sep 4, 1986, 8:30 PM"; empty without a readable date. */
function startDateText(drop: ProductDropFragment) {
  const start = Date.parse(getAvailabilityChallenge(drop)?.startDate ?? "");
  if (Number.isNaN(start)) return "";
  return new Intl.DateTimeFormat(currentLanguageTag, { dateStyle: "medium", timeStyle: "short" }).format(
    start,
  );
}
