/*
 * Draws a round button for a quantity in one of three kinds, which differ in icon and spoken text.
 * It knows no quantity: `type` settles how it looks and reads, the caller's `onPress` what it
 * does.
 */
import { playImpact } from "@/platform/haptics";
import { Icon } from "../icons/Icon";
import { Box } from "../views/Box";
import { Touchable } from "../views/Touchable";

/** Points. */
export const QUANTITY_PICKER_HEIGHT = 32;

/**
 * `as const` keeps the icon and size names literal, and the keys become the allowed values of
 * `type`.
 */
const kinds = {
  decrement: {
    icon: "minus",
    size: "xxs",
    label: "Decrement quantity",
    hint: "Decrease the quantity desired by 1",
  },
  increment: {
    icon: "add",
    size: "xxs",
    label: "Increment quantity",
    hint: "Increment the quantity desired by 1",
  },
  delete: { icon: "delete", size: "xs", label: "Delete quantity", hint: "Delete the quantity desired" },
} as const;

interface QuantityPickerButtonProps {
  type: keyof typeof kinds;
  onPress: () => void;
  /**
   * Stops the haptic as well as the press. QuantityPicker leaves it false at a bound when
   * `minMaxFeedbackEnabled` is off, so a press there is felt but changes nothing.
   */
  disabled?: boolean;
}

/**
 * The hitSlop widens the touch area to 6 + 32 + 6 = 44 points in height without moving the layout.
 */
export function QuantityPickerButton({ type, onPress, disabled = false }: QuantityPickerButtonProps) {
  const { icon, size, label, hint } = kinds[type];
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityHint={hint}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={() => {
        playImpact("light");
        onPress();
      }}
    >
      <Box
        height={QUANTITY_PICKER_HEIGHT}
        aspectRatio={1}
        alignItems="center"
        justifyContent="center"
        borderRadius="radius-max"
        backgroundColor="bg-fill-secondary"
      >
        <Icon name={icon} size={size} color={disabled ? "text-placeholder" : "text"} />
      </Box>
    </Touchable>
  );
}
