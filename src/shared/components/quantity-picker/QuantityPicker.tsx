import { clamp } from "es-toolkit/math/clamp";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { TextInput } from "@/shared/components/text/TextInput";
import { QUANTITY_PICKER_HEIGHT, QuantityPickerButton } from "./QuantityPickerButton";

interface Props {
  quantity: number;
  /** Proposes another quantity. `userInitiated` is false for a correction that the picker makes by itself. */
  onQuantityChange: (quantity: number, userInitiated: boolean) => void;
  maxQuantity?: number;
  minQuantity?: number;
  /** Grays a button that can't go further. */
  minMaxFeedbackEnabled?: boolean;
  /** At the smallest quantity the minus becomes a button that removes. */
  onDelete?: () => void;
  disabled?: boolean;
  /** Stands left of the buttons. */
  label?: string;
  /** Of the number among its neighbours. */
  flex?: number;
  testID?: string;
}

/** How many: two buttons, and a number that can also be typed. Holds no quantity of its own. */
export function QuantityPicker({
  quantity,
  onQuantityChange,
  maxQuantity = Number.POSITIVE_INFINITY,
  minQuantity = 1,
  minMaxFeedbackEnabled = true,
  onDelete,
  disabled = false,
  label,
  flex,
  testID,
}: Props) {
  const atMax = disabled || quantity >= maxQuantity;
  const atMin = disabled || quantity <= minQuantity;
  // With nothing in stock the smallest quantity holds.
  const shown = clamp(quantity, minQuantity, Math.max(minQuantity, maxQuantity));
  const { send } = useActions(() => ({
    propose: onQuantityChange,
  }));
  useEffect(() => {
    if (shown !== quantity) send.propose(shown, false);
  }, [shown, quantity, send]);

  return (
    <HStack alignItems="center" justifyContent="space-between" gap="space-12" testID={testID}>
      {label !== undefined && (
        <Text variant="bodySmall" opacity={disabled ? 0.5 : 1} flexShrink={1}>
          {label}
        </Text>
      )}
      <HStack alignItems="center" flex={flex}>
        {quantity === minQuantity && onDelete ? (
          <QuantityPickerButton type="delete" onPress={onDelete} disabled={disabled} />
        ) : (
          <QuantityPickerButton
            type="decrement"
            disabled={disabled || (minMaxFeedbackEnabled && atMin)}
            onPress={() => !atMin && onQuantityChange(quantity - 1, true)}
          />
        )}
        <NumberCell
          quantity={shown}
          disabled={disabled}
          canType={!disabled && minQuantity !== maxQuantity}
          flex={flex}
          onType={(typed) => onQuantityChange(typed, true)}
        />
        <QuantityPickerButton
          type="increment"
          disabled={disabled || (minMaxFeedbackEnabled && atMax)}
          onPress={() => !atMax && onQuantityChange(quantity + 1, true)}
        />
      </HStack>
    </HStack>
  );
}

interface NumberCellProps {
  quantity: number;
  disabled: boolean;
  canType: boolean;
  flex?: number;
  onType: (quantity: number) => void;
}

/** The number, under a text field that nobody sees: what is typed may still be out of bounds. */
function NumberCell({ quantity, disabled, canType, flex, onType }: NumberCellProps) {
  const [typed, setTyped] = useState("");
  const [isFocused, setFocused] = useState(false);
  return (
    <Box
      flex={flex}
      minWidth={28}
      minHeight={QUANTITY_PICKER_HEIGHT}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-8"
      backgroundColor={isFocused ? "bg-fill-secondary" : undefined}
    >
      <Text variant="bodySmallBold" opacity={disabled ? 0.5 : 1} accessible={!canType}>
        {quantity}
      </Text>
      {canType && (
        <TextInput
          accessibilityLabel={t("QuantityPicker.AccessibilityLabel")}
          accessibilityValue={{ text: String(quantity) }}
          keyboardType="number-pad"
          value={typed}
          onChangeText={(text) => {
            const digits = text.replace(/\D/g, "");
            setTyped(digits);
            onType(Number(digits));
          }}
          onFocus={() => setFocused(true)}
          onBlur={() => {
            setFocused(false);
            setTyped("");
          }}
          style={styles.unseen}
        />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  unseen: { ...StyleSheet.absoluteFill, opacity: 0, textAlign: "center" },
});
