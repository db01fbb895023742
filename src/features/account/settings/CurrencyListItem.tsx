import { t } from "@/core/i18n/translator";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { useScreenWidthTouchableProps } from "@/shared/components/lists/useScreenWidthTouchableProps";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { CurrencyFragment } from "./currencies.generated";

interface Props {
  currency: CurrencyFragment;
  isActive: boolean;
  /** It has been chosen, and the server hasn't answered yet. */
  isSaving?: boolean;
  disabled?: boolean;
  onPress: (currency: CurrencyFragment) => void;
}

export function CurrencyListItem({ currency, isActive, isSaving = false, disabled = false, onPress }: Props) {
  const { isoCode, name, flagSymbol } = currency;
  const color = isActive ? "text-brand" : "text";
  return (
    <Touchable
      {...useScreenWidthTouchableProps()}
      testID="currency_row"
      accessibilityRole="radio"
      accessibilityState={{ selected: isActive, disabled, busy: isSaving }}
      accessibilityLabel={t("Account.MainPage.Currency.RowA11yLabel", { isoCode })}
      disabled={disabled}
      onPress={() => onPress(currency)}
    >
      <HStack alignItems="center" gap="space-12" minHeight={48} paddingVertical="space-12">
        {/* As wide without a flag, so that the names stand in one line. */}
        <Text minWidth={24}>{flagSymbol}</Text>
        <Text variant="bodySmall" color={color} flex={1}>
          {`${name} (${isoCode})`}
        </Text>
        {isSaving ? <TovoSpinner /> : isActive && <Icon name="checkmark" color="text-brand" />}
      </HStack>
    </Touchable>
  );
}
