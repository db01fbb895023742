import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

interface Props {
  autoPayEnabled: boolean;
  isInterestBearing: boolean;
}

/** What autopay does, or would do. */
export const AutopayTopSection = ({ autoPayEnabled, isInterestBearing }: Props) =>
  autoPayEnabled ? (
    <Text variant="bodySmall">
      {t(`Pay.InstallmentsPaymentSettings.${isInterestBearing ? "OnCaptionDebit" : "OnCaption"}`)}
    </Text>
  ) : (
    <Box gap="space-4">
      <Text variant="bodySmall">{t("Pay.InstallmentsPaymentSettings.OffCaptionLineOne")}</Text>
      <Text variant="caption" color="text-secondary">
        {t("Pay.InstallmentsPaymentSettings.OffCaptionLineTwo")}
      </Text>
    </Box>
  );
