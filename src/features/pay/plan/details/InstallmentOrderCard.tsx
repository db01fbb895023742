import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Collage } from "@/shared/components/images/Collage";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  onViewOrder: () => void;
  imageUrls: readonly string[];
  orderNumber: string | null | undefined;
  rezeName: string | null | undefined;
}

/** The order that a plan pays for, and the way to it. */
export const InstallmentOrderCard = ({ onViewOrder, imageUrls, orderNumber, rezeName }: Props) => (
  <Touchable accessibilityRole="button" onPress={onViewOrder} testID="installments-order">
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="space-16"
      paddingVertical="space-24"
    >
      <Box flexShrink={1}>
        {!!orderNumber && (
          <Text variant="bodyTitleSmall">
            {t("Pay.InstallmentOrderCard.OrderNumberTitle", { orderNumber })}
          </Text>
        )}
        <Text variant="bodySmall" color="text-secondary">
          {rezeName}
        </Text>
      </Box>
      {imageUrls.length > 0 && <Collage images={imageUrls} size={54} />}
    </Box>
  </Touchable>
);
