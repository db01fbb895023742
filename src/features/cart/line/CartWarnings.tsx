import { t } from "@/core/i18n/translator";
import type { CartWarningTextFragment } from "@/features/cart/data/cart.generated";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

type Warning = Partial<Pick<CartWarningTextFragment, "code" | "message">>;

const texts: Record<string, () => string> = {
  MERCHANDISE_NOT_ENOUGH_STOCK: () => t("Cart.Warnings.NotEnoughStock"),
  MERCHANDISE_OUT_OF_STOCK: () => t("Cart.Warnings.OutOfStock"),
  DISCOUNT_CODE_NOT_HONOURED: () => t("Cart.Warnings.DiscountNotHonoured"),
  DISCOUNT_CURRENTLY_INACTIVE: () => t("Cart.Warnings.DiscountInactive"),
  DISCOUNT_CUSTOMER_NOT_ELIGIBLE: () => t("Cart.Warnings.CustomerNotEligible"),
};

/** The server's own words where it has some. */
export const getWarningMessage = ({ code, message }: Warning) =>
  message || (texts[code ?? ""]?.() ?? t("Cart.Warnings.Generic"));

interface Props extends Omit<BoxProps, "children"> {
  warnings: readonly Warning[] | null | undefined;
}

export function CartWarnings({ warnings, ...box }: Props) {
  if (!warnings?.length) return null;
  return (
    <Box gap="space-4" {...box}>
      {warnings.map((warning) => (
        <HStack
          key={`${warning.code}-${warning.message}`}
          gap="space-4"
          alignItems="center"
          testID="cart-warning"
        >
          <Icon name="exclamation-circle" size="m" color="text-critical" testID="icon-info" />
          <Text variant="caption" color="text-critical" flexShrink={1}>
            {getWarningMessage(warning)}
          </Text>
        </HStack>
      ))}
    </Box>
  );
}
