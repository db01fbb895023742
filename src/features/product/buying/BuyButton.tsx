import { t } from "@/core/i18n/translator";
import { playImpact } from "@/platform/haptics";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import type { BuyButtonState } from "./buyButtonState";

interface Props extends Omit<ButtonProps, "variant" | "size" | "text"> {
  label: string;
  state: BuyButtonState;
  /** "web" leads to the store's own page. */
  variant?: "pay" | "pay-subdued" | "web";
}

const variants = { pay: "primary", "pay-subdued": "secondary", web: "primary-unbranded" } as const;

export function BuyButton({
  label,
  state,
  variant = "pay",
  loading = false,
  disabled = false,
  accessibilityHint,
  onPress,
  ...button
}: Props) {
  const isDisabled = disabled || ["sold_out", "unavailable", "partial-product"].includes(state);
  const isWayOut = variant === "web" && !isDisabled;
  return (
    <Button
      {...button}
      size="l"
      variant={variants[variant]}
      text={label}
      disabled={isDisabled}
      loading={loading || state === "initial"}
      iconMargin="space-4"
      right={isWayOut ? <Icon name="launch" size="m" color="text-inverse" /> : undefined}
      accessibilityHint={isWayOut ? t("Products.BuyButton.Label.BuyNowWebA11yHint") : accessibilityHint}
      onPress={(event) => {
        playImpact("light");
        onPress?.(event);
      }}
    />
  );
}
