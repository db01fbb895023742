import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import type { Cart } from "@/features/cart/data/cart";
import { hasWaitingChoice } from "@/features/cart/data/quantityChoices";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { ActivityBadge } from "@/shared/components/lists/ActivityBadge";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { ProductPriceLine } from "@/shop/product/ProductPriceLine";
import { UpsellSheetImageStack } from "./UpsellSheetImageStack";

interface Props {
  cart: Cart;
  onCtaPress: () => void;
  /** Shows all carts. */
  onCartInfoRowPressed: () => void;
}

/** What the cart holds and costs, and the way to pay it. */
export function UpsellSheetFooter({ cart, onCtaPress, onCartInfoRowPressed }: Props) {
  const { cartCost, cartMetadata, totalQuantity, lines, reze } = cart;
  const total = cartCost?.totalPrice;
  const subtotal = cartCost?.subtotalPrice;
  return (
    <Box paddingHorizontal="screen-margin" paddingTop="space-16" gap="space-16">
      <Touchable
        onPress={onCartInfoRowPressed}
        accessibilityLabel={t("Products.AddToCartUpsellSheet.CartSummaryA11yLabel", {
          count: totalQuantity ?? 0,
          total: total ? formatMoneyV2(total) : "",
        })}
      >
        <HStack alignItems="center" justifyContent="space-between" gap="space-12">
          <Box flexShrink={1} gap="space-2">
            <HStack alignItems="center" gap="space-8">
              <Text variant="bodySmall" color="text-secondary" flexShrink={1}>
                {t("Products.AddToCartUpsellSheet.CartSummary")}
              </Text>
              <ActivityBadge
                count={totalQuantity ?? 0}
                backgroundColor="bg-fill-brand"
                showInvisibleBorder={false}
              />
            </HStack>
            {total && <ProductPriceLine price={total} originalPrice={cartMetadata?.originalSubtotalPrice} />}
          </Box>
          <UpsellSheetImageStack
            images={lines.map(
              ({ productVariant: { variantImage, product } }) => variantImage?.image ?? product?.images?.[0],
            )}
          />
        </HStack>
      </Touchable>
      <Button
        size="l"
        text={t("Products.AddToCartUpsellSheet.CTA")}
        accessibilityLabel={t("Products.AddToCartUpsellSheet.CTAA11yLabel", {
          rezeName: reze.name,
          subtotal: subtotal ? formatMoneyV2(subtotal) : "",
        })}
        // Another number would be paid. The checkout itself waits for what is on its way into the cart.
        loading={hasWaitingChoice(lines)}
        onPress={onCtaPress}
      />
    </Box>
  );
}
