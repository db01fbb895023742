import { clamp } from "es-toolkit/math/clamp";
import { useEffect, useState } from "react";
import { StyleSheet, TextInput } from "react-native";
import { useActions } from "@/core/state/hooks";
import { Box } from "../views/Box";
import { Text } from "../views/Text";
import { QUANTITY_PICKER_HEIGHT, QuantityPickerButton } from "./QuantityPickerButton";

interface QuantityPickerProps {
  quantity: number;
  /** Proposes another quantity. `byUser` is false for a correction that the picker makes by itself. */
  onQuantityChange: (quantity: number, byUser: boolean) => void;
  /** Default 1. */
  minQuantity?: number;
  maxQuantity?: number;
  /** Grays a button that can't go further. Default true. */
  minMaxFeedbackEnabled?: boolean;
  /** Stands left of the buttons. */
  label?: string;
  disabled?: boolean;
  /** At the smallest quantity the minus becomes a button that removes. */
  onDelete?: () => void;
  /** Of the number among its neighbours. */
  flex?: number;
}

/** How many: two buttons, and a number that can also be typed. Holds no quantity of its own. */
export function QuantityPicker({
  quantity,
  onQuantityChange,
  minQuantity = 1,
  maxQuantity = Number.POSITIVE_INFINITY,
  minMaxFeedbackEnabled = true,
  label,
  disabled = false,
  onDelete,
  flex,
}: QuantityPickerProps) {
  const atMax = disabled || quantity >= maxQuantity;
  const atMin = disabled || quantity <= minQuantity;
  // With nothing in stock the smallest quantity holds.
  const shown = clamp(quantity, minQuantity, Math.max(minQuantity, maxQuantity));
  const { send } = useActions(() => ({ propose: onQuantityChange }));
  useEffect(() => {
    if (shown !== quantity) send.propose(shown, false);
  }, [shown, quantity, send]);

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="space-12"
      paddingVertical={label ? "space-12" : undefined}
      accessibilityLabel="Quantity picker"
    >
      {label && (
        <Text variant="bodyTitleLarge" color={disabled ? "text-tertiary" : "text"} flexShrink={1}>
          {label}
        </Text>
      )}
      <Box
        flexDirection="row"
        alignItems="center"
        flex={flex}
        borderRadius="radius-8"
        backgroundColor="bg-fill-secondary"
      >
        {quantity === minQuantity && onDelete ? (
          <QuantityPickerButton type="delete" disabled={disabled} onPress={onDelete} />
        ) : (
          <QuantityPickerButton
            type="decrement"
            disabled={disabled || (minMaxFeedbackEnabled && atMin)}
            onPress={() => !atMin && onQuantityChange(quantity - 1, true)}
          />
        )}
        <NumberBox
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
      </Box>
    </Box>
  );
}

interface NumberBoxProps {
  quantity: number;
  disabled: boolean;
  canType: boolean;
  flex?: number;
  onType: (quantity: number) => void;
}

/** The number, under a text field that nobody sees: what is typed may still be out of bounds. */
function NumberBox({ quantity, disabled, canType, flex, onType }: NumberBoxProps) {
  const [typed, setTyped] = useState("");
  const [isFocused, setFocused] = useState(false);
  return (
    <Box
      flex={flex}
      minWidth={28}
      minHeight={QUANTITY_PICKER_HEIGHT}
      alignItems="center"
      justifyContent="center"
      backgroundColor={isFocused ? "bg-fill-secondary" : undefined}
    >
      <Text variant="bodyTitleSmall" color={disabled ? "text-tertiary" : "text"} accessible={!canType}>
        {quantity}
      </Text>
      {canType && (
        <TextInput
          accessibilityLabel="Quantity"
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
