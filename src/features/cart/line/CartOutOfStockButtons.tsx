import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HStack } from "@/shared/components/layout/Stack";

interface Props {
  loading: boolean;
  productTitle: string;
  onRemoveFromCart: () => void;
  onMoveToFavorites: () => void;
}

/** In the place of the quantity, when a line can no longer be bought. */
export const CartOutOfStockButtons = ({
  loading,
  productTitle,
  onRemoveFromCart,
  onMoveToFavorites,
}: Props) => (
  <HStack alignItems="center" gap="space-8">
    <Button
      size="m"
      variant="secondary"
      text={t("Cart.LineItem.Options.MoveToFavorites")}
      accessibilityLabel={t("Cart.LineItem.Options.MoveToFavoritesA11yLabel", { productTitle })}
      disabled={loading}
      onPress={onMoveToFavorites}
    />
    <IconButton
      name="delete"
      size="m"
      variant="tertiary"
      accessibilityLabel={t("Cart.LineItem.Options.RemoveFromCartA11yLabel", { productTitle })}
      disabled={loading}
      onPress={onRemoveFromCart}
    />
  </HStack>
);
