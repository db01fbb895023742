import { Keyboard, LayoutAnimation } from "react-native";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, getCurrencySymbol, type MoneyV2 } from "@/core/money";
import { Box } from "@/shared/components/box/Box";
import { Radio } from "@/shared/components/forms/Radio";
import { TextField } from "@/shared/components/forms/TextField";
import { Divider } from "@/shared/components/layout/Divider";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { InstallmentPaymentOptionKey, PaymentAmountOption } from "./paymentAmounts";

interface Props {
  paymentAmountOptions: readonly PaymentAmountOption[];
  selectedPaymentAmountKey: InstallmentPaymentOptionKey | undefined;
  onPress: (key: InstallmentPaymentOptionKey) => void;
  onCustomAmountChange: (amount: string) => void;
  isInvalidAmount: boolean;
}

/** The amounts that can be paid, one to be chosen. */
export const MakeInstallmentPaymentForm = ({
  paymentAmountOptions,
  selectedPaymentAmountKey,
  ...row
}: Props) => (
  <Box accessibilityRole="radiogroup" accessibilityLabel={t("Pay.MakeInstallmentPayment.AmountTitle")}>
    {paymentAmountOptions.some(({ interest }) => interest) && (
      <Text variant="bodySmall" color="text-secondary" marginBottom="space-8">
        {t("Pay.MakeInstallmentPayment.Description")}
      </Text>
    )}
    {paymentAmountOptions
      .filter(({ isVisible }) => isVisible)
      .map((option, index) => (
        <Box key={option.id}>
          {index > 0 && <Divider variant="list_divider" />}
          <MakeInstallmentPaymentFormItem
            {...row}
            option={option}
            isSelected={option.id === selectedPaymentAmountKey}
          />
        </Box>
      ))}
  </Box>
);

interface ItemProps extends Pick<Props, "onPress" | "onCustomAmountChange" | "isInvalidAmount"> {
  option: PaymentAmountOption;
  isSelected: boolean;
}

const RADIO_SIZE = 20;

function MakeInstallmentPaymentFormItem({
  option: { id, amount, interest },
  isSelected,
  onPress,
  onCustomAmountChange,
  isInvalidAmount,
}: ItemProps) {
  const { flexDirection, isAccessibleFontScale, fontScale } = useTextScaleSettings();
  const isCustom = id === "Custom";
  const choose = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    onPress(id);
    if (!isCustom) Keyboard.dismiss();
  };
  return (
    <Box paddingVertical="space-16" gap="space-12">
      <Touchable
        feedback="none"
        accessibilityRole="radio"
        accessibilityState={{ selected: isSelected, checked: isSelected }}
        onPress={choose}
      >
        <Box flexDirection="row" gap="space-12">
          {/* Level with the first line, whatever its size. */}
          <Box style={{ marginTop: 10 * fontScale - 8 }}>
            <Radio active={isSelected} size="m" />
          </Box>
          <Box flex={1} flexDirection={flexDirection} justifyContent="space-between" columnGap="space-12">
            <Box flexShrink={1}>
              <Text variant="bodyLarge">{t(`Pay.MakeInstallmentPayment.${id}`)}</Text>
              {interest && (
                <Text variant="caption" color="text-secondary">
                  {t("Pay.MakeInstallmentPayment.SaveInterest", { interest: formatMoneyV2(interest) })}
                </Text>
              )}
            </Box>
            {!isCustom && (
              <Text variant="bodyLargeBold" alignSelf={isAccessibleFontScale ? "flex-end" : undefined}>
                {formatMoneyV2(amount)}
              </Text>
            )}
          </Box>
        </Box>
      </Touchable>
      {isCustom && isSelected && (
        // Beside the touchable: screen readers take all that is in it for one thing.
        <Box style={{ marginLeft: RADIO_SIZE }} paddingLeft="space-12">
          <InstallmentPaymentFormCustomInput
            customAmount={amount}
            onCustomAmountChange={onCustomAmountChange}
            isInvalidAmount={isInvalidAmount}
          />
        </Box>
      )}
    </Box>
  );
}

interface InputProps extends Pick<Props, "onCustomAmountChange" | "isInvalidAmount"> {
  customAmount: MoneyV2;
}

const InstallmentPaymentFormCustomInput = ({
  customAmount: { amount, currencyCode },
  onCustomAmountChange,
  isInvalidAmount,
}: InputProps) => (
  <TextField
    autoFocus
    label=""
    accessibilityLabel={t("Pay.MakeInstallmentPayment.Custom")}
    placeholder={t("Pay.MakeInstallmentPayment.CustomInputPlaceholder")}
    keyboardType="decimal-pad"
    value={amount}
    onChangeText={onCustomAmountChange}
    error={isInvalidAmount ? t("Pay.MakeInstallmentPayment.InvalidAmount") : undefined}
    leadingComponent={{
      align: "text",
      generate: () => <Text marginRight="space-4">{getCurrencySymbol(currencyCode)}</Text>,
    }}
  />
);
