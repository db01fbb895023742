import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import type { Cart } from "@/features/cart/data/cart";
import { playImpact } from "@/platform/haptics";
import { Button } from "@/shared/components/buttons/Button";

interface Props {
  cart: Cart;
  loading?: boolean;
  disabled?: boolean;
  onPress?: (request: { cart: Cart }) => void;
}

export function ContinueToCheckoutButton({ cart, loading = false, disabled = false, onPress }: Props) {
  const subtotal = cart.cartCost?.subtotalPrice;
  return (
    <Button
      size="l"
      text={t("Cart.CartCTA")}
      loading={loading || cart.loading}
      disabled={disabled || !subtotal}
      accessibilityLabel={t("Cart.CartCTAA11yLabel", {
        rezeName: cart.reze.name,
        subtotal: subtotal ? formatMoneyV2(subtotal) : "",
      })}
      onPress={() => {
        playImpact("light");
        onPress?.({ cart });
      }}
    />
  );
}
