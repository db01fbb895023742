import { t } from "@/core/i18n/translator";
import { playImpact } from "@/platform/haptics";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

/** Points. */
export const QUANTITY_PICKER_HEIGHT = 32;

const kinds = {
  delete: { icon: "delete", size: "m", label: "QuantityPicker.Button.AccessibilityLabel.Delete" },
  decrement: { icon: "minus-sign", size: "l", label: "QuantityPicker.Button.AccessibilityLabel.Decrement" },
  increment: { icon: "plus-sign", size: "l", label: "QuantityPicker.Button.AccessibilityLabel.Increment" },
} as const;

interface Props {
  type: keyof typeof kinds;
  onPress: () => void;
  disabled?: boolean;
  backgroundColor?: ColorToken;
  testID?: string;
}

export function QuantityPickerButton({
  type,
  onPress,
  disabled = false,
  backgroundColor = "bg-fill",
  testID,
}: Props) {
  const { icon, size, label } = kinds[type];
  return (
    <Touchable
      accessibilityLabel={t(label)}
      accessibilityState={{ disabled }}
      disabled={disabled}
      hitSlop={HIT_SLOP_5}
      testID={testID}
      onPress={() => {
        playImpact("light");
        onPress();
      }}
    >
      <Box
        width={QUANTITY_PICKER_HEIGHT}
        height={QUANTITY_PICKER_HEIGHT}
        alignItems="center"
        justifyContent="center"
        borderRadius="radius-max"
        backgroundColor={backgroundColor}
      >
        <Icon name={icon} size={size} color={disabled ? "text-placeholder" : "text"} />
      </Box>
    </Touchable>
  );
}
