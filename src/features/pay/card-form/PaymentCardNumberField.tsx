import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { CardBrandLogo, hasCardBrandLogo } from "@/features/pay/cards/CardBrandLogo";
import { Box } from "@/shared/components/box/Box";
import { TextField, type TextFieldProps } from "@/shared/components/forms/TextField";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { CardInfo } from "./cardBrands";
import { usePaymentCard } from "./paymentCard";

interface Props
  extends Pick<
    TextFieldProps,
    "error" | "hideError" | "onChangeText" | "onBlur" | "onFocus" | "disabled" | "nextFocusableInput"
  > {
  cardInfo: CardInfo;
  /** In place of a logo, for brands without one. */
  trailingComponent?: ReactNode;
}

/** With larger text a small phone can't show the whole number, and it must be compared with the card. */
const MAX_FONT_SCALE = 1.6;

/** Shows the number in its brand's groups, and the brand's logo; other fields join it below. */
export function PaymentCardNumberField({ cardInfo, trailingComponent, ...props }: Props) {
  const [{ number }] = usePaymentCard();
  // A whole number in very large text leaves no room beside it.
  const { isAccessibleFontScale } = useTextScaleSettings();
  const logo = hasCardBrandLogo(cardInfo.type) ? (
    // Taller than the text: the field keeps its height when the brand is known.
    <Box marginVertical="-space-4">
      <CardBrandLogo brand={cardInfo.type} />
    </Box>
  ) : (
    trailingComponent
  );
  return (
    <TextField
      {...props}
      label={t("Pay.AddPaymentCard.CardNumber")}
      value={number}
      mask={cardInfo.mask}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      keyboardType="number-pad"
      autoComplete="cc-number"
      textContentType="creditCardNumber"
      includeClearButton="never"
      icon={isAccessibleFontScale ? undefined : logo}
      borderRadiusOverrides={{
        borderBottomLeftRadius: "radius-none",
        borderBottomRightRadius: "radius-none",
      }}
      borderWidthOverrides={{ borderBottomWidth: 0.5 }}
    />
  );
}
