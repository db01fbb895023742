import { useRef } from "react";
import type { TextInputInstance } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { useToldFormErrors } from "@/shared/components/forms/FormErrors";
import { TextField } from "@/shared/components/forms/TextField";
import { TextFieldErrorFooter } from "@/shared/components/forms/TextFieldErrorFooter";
import { Icon } from "@/shared/components/icons/Icon";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import {
  type CardEntries,
  type CardErrors,
  clearFieldErrors,
  localPaymentCardErrors,
  paymentCardFieldError,
  paymentCardGlobalError,
} from "./cardErrors";
import { EXPIRY_MASK, expiryDigits } from "./cardExpiry";
import { ErrorBanner } from "./ErrorBanner";
import { PaymentCardNumberField } from "./PaymentCardNumberField";
import { type CardField, usePaymentCard } from "./paymentCard";
import type { PaymentCardInfo } from "./usePaymentCardInfo";

interface Props {
  paymentCardInfo: PaymentCardInfo;
  errors: CardErrors;
  /** How many tries have failed: after each of them the errors are told. */
  refusals: number;
  /** Gets what is left of the card's errors, or has come to them. A refused token is settled by any change. */
  onUpdateErrors: (entries: CardEntries) => void;
  disabled?: boolean;
}

const square = "radius-none";
/** Lies on the border of the field above. */
const JOINED = -0.5;

/** The card's fields, joined to one block with what is wrong below it. The card lives in the provider around it. */
export function PaymentCardForm({ paymentCardInfo, errors, refusals, onUpdateErrors, disabled }: Props) {
  useToldFormErrors(refusals);
  const { brand, rezeContext } = paymentCardInfo;
  const [card, { change }] = usePaymentCard();
  const { isAccessibleFontScale: isStacked, flexDirection } = useTextScaleSettings();
  const expiry = useRef<TextInputInstance>(null);
  const cvc = useRef<TextInputInstance>(null);
  const name = useRef<TextInputInstance>(null);
  const next = (field: typeof expiry) => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
  });

  const isRefusedByStore = rezeContext?.cardSupported === false && !!card.number;
  const messages: Record<CardField, string | undefined> = {
    number: isRefusedByStore
      ? t("Checkout.AddACard.Error.NotSupported", { rezeName: rezeContext.rezeName })
      : paymentCardFieldError("number", errors),
    expiry: paymentCardFieldError("expiry", errors),
    cvc: paymentCardFieldError("cvc", errors),
    name: paymentCardFieldError("name", errors),
  };
  const general = paymentCardGlobalError(errors);

  const common = (field: CardField) => ({
    error: messages[field],
    hideError: true,
    disabled,
    onChangeText(text: string) {
      change(field, field === "expiry" ? expiryDigits(text) : text);
      onUpdateErrors(clearFieldErrors(errors.paymentCard, field));
    },
    onBlur() {
      const code = card[field] && localPaymentCardErrors(card)[field];
      if (code) onUpdateErrors({ ...errors.paymentCard, [field]: code });
    },
  });

  return (
    <Box gap="space-16">
      {general && <ErrorBanner message={general} />}
      <Box>
        <PaymentCardNumberField {...common("number")} cardInfo={brand} nextFocusableInput={next(expiry)} />
        <Box flexDirection={flexDirection} style={{ marginTop: JOINED }}>
          <Box flex={isStacked ? undefined : 4}>
            <TextField
              {...common("expiry")}
              ref={expiry}
              label={t("Pay.AddPaymentCard.Expiry")}
              value={card.expiry}
              mask={EXPIRY_MASK}
              keyboardType="number-pad"
              autoComplete="cc-exp"
              textContentType="creditCardExpiration"
              includeClearButton="never"
              borderRadiusOverrides={{
                borderTopLeftRadius: square,
                borderTopRightRadius: square,
                borderBottomLeftRadius: square,
                borderBottomRightRadius: square,
              }}
              nextFocusableInput={next(cvc)}
            />
          </Box>
          <Box
            flex={isStacked ? undefined : 5}
            style={isStacked ? { marginTop: JOINED } : { marginLeft: JOINED }}
          >
            <TextField
              {...common("cvc")}
              ref={cvc}
              label={t("Pay.AddPaymentCard.VerificationCode")}
              value={card.cvc}
              mask="[0000]"
              keyboardType="number-pad"
              autoComplete="cc-csc"
              textContentType="creditCardSecurityCode"
              includeClearButton="never"
              icon={<Icon name="cvv" size="l" color="text-secondary" />}
              borderRadiusOverrides={{
                borderTopLeftRadius: square,
                borderTopRightRadius: square,
                borderBottomLeftRadius: square,
                borderBottomRightRadius: square,
              }}
              nextFocusableInput={next(name)}
            />
          </Box>
        </Box>
        <Box style={{ marginTop: JOINED }}>
          <TextField
            {...common("name")}
            ref={name}
            label={t("Pay.AddPaymentCard.Name")}
            value={card.name}
            autoCapitalize="words"
            autoCorrect={false}
            autoComplete="cc-name"
            textContentType="creditCardName"
            returnKeyType="done"
            borderRadiusOverrides={{ borderTopLeftRadius: square, borderTopRightRadius: square }}
          />
        </Box>
        <Box paddingHorizontal="space-16">
          {[...new Set(Object.values(messages))].map(
            (message) => message && <TextFieldErrorFooter key={message} message={message} />,
          )}
        </Box>
      </Box>
    </Box>
  );
}
