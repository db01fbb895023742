import { t } from "@/core/i18n/translator";
import { IconButton, type IconButtonProps } from "@/shared/components/buttons/IconButton";

const variants = { solid: "secondary", floating: "blurred" } as const;

interface Props extends Pick<IconButtonProps, "onPress" | "size" | "loading" | "testID"> {
  /** "floating" lies on pictures and lets them through. */
  iconVariant?: keyof typeof variants;
  accessibilityLabel?: string;
}

export const AddToBagButton = ({
  iconVariant = "solid",
  size = "m",
  accessibilityLabel = t("Products.BuyButton.Label.AddToCart"),
  ...props
}: Props) => (
  <IconButton
    {...props}
    size={size}
    name="add-to-cart"
    variant={variants[iconVariant]}
    accessibilityLabel={accessibilityLabel}
  />
);
