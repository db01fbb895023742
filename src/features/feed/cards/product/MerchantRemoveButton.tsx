import { t } from "@/core/i18n/translator";
import type { Reze } from "@/features/feed/serverTypes";
import { IconButton, type IconButtonProps } from "@/shared/components/buttons/IconButton";

interface Props extends Pick<IconButtonProps, "size" | "style" | "onPress"> {
  reze: Pick<Reze, "name">;
}

/** Takes a store out of the list that its card is in. */
export const MerchantRemoveButton = ({ reze, size = "m", ...props }: Props) => (
  <IconButton
    {...props}
    size={size}
    variant="blurred"
    name="cross"
    accessibilityLabel={t("MerchantCard.LongPressAction.Remove.Label")}
    accessibilityHint={t("MerchantCard.LongPressAction.Remove.A11yHint", { rezeName: reze.name })}
  />
);
