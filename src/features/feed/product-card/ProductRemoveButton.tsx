import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useRemoveViewedProduct } from "@/features/feed/actions/useRemoveViewedProduct";
import { IconButton, type IconButtonProps } from "@/shared/components/buttons/IconButton";

interface Props extends Pick<IconButtonProps, "size"> {
  productId: string;
  productTitle: string;
}

/** Takes a product out of those that the user has viewed recently. */
export function ProductRemoveButton({ productId, productTitle, size = "m" }: Props) {
  const { removeAndTell } = useRemoveViewedProduct();
  return (
    <IconButton
      testID="REMOVE_BUTTON"
      size={size}
      variant="blurred"
      name="cross"
      accessibilityLabel={t("Products.RemoveButton.AccessibilityLabel")}
      accessibilityHint={t("Products.RemoveButton.AccessibilityHint", { productTitle })}
      onPress={() => safeFireAndForget(() => removeAndTell(productId))}
    />
  );
}
