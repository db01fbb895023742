import { t } from "@/core/i18n/translator";
import { Text } from "@/shared/components/text/Text";

/** Tells who hesitates that little is left. */
export const LowStockDetails = () => (
  <Text variant="bodyTitleSmall" textAlign="left">
    {t("Products.LowStockQuantity.TitlePrimary")}{" "}
    <Text variant="bodySmall">{t("Products.LowStockQuantity.TitleSecondary")}</Text>
  </Text>
);
