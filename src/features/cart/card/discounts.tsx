import { t } from "@/core/i18n/translator";
import { formatMoneyV2, parseValue } from "@/core/money";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { CartNodeFragment } from "@/shop/cart/cart.generated";

type Discount = NonNullable<CartNodeFragment["discountAllocations"]>[number];

/** Empty for a kind that is newer than the app: its amount says enough. */
export function discountLabelText({ __typename }: { __typename: string }) {
  switch (__typename) {
    case "CartTovoCashDiscountAllocation":
      return t("Cart.ExclusiveOfferAmountLabel");
    case "CartAutomaticDiscountAllocation":
    case "CartCodeDiscountAllocation":
    case "CartCustomDiscountAllocation":
      return t("Cart.DiscountAmountLabel");
    default:
      return "";
  }
}

/** What is taken off the whole cart. A code that takes nothing off, such as for free shipping, counts at the checkout. */
export function StoreLevelDiscountLine({ discount }: { discount: Discount }) {
  const { discountedAmount } = discount;
  if (!discountedAmount || parseValue(discountedAmount.amount) === 0) {
    const code = discount.__typename === "CartCodeDiscountAllocation" && discount.code;
    return code ? <DiscountCodeWillApplyNotice discountCode={code} /> : null;
  }
  return (
    <HStack justifyContent="space-between" gap="space-12">
      <Text variant="bodySmall" color="text-secondary" flexShrink={1}>
        {discountLabelText(discount)}
      </Text>
      <Text variant="bodySmall" color="text-secondary">
        {`-${formatMoneyV2(discountedAmount)}`}
      </Text>
    </HStack>
  );
}

interface NoticeProps extends Omit<BoxProps, "children"> {
  discountCode: string;
}

/** The checkout will apply a code that came along, such as with a link. */
export const DiscountCodeWillApplyNotice = ({ discountCode, ...box }: NoticeProps) => (
  <Box flexDirection="row" alignItems="center" gap="space-8" {...box}>
    <Icon name="dollar" />
    <Text variant="bodySmall" flexShrink={1}>
      {t("Cart.DiscountCodeWillApply", { discountCode })}
    </Text>
  </Box>
);
