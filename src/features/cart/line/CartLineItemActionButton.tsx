import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { QUANTITY_PICKER_HEIGHT } from "@/shared/components/quantity-picker/QuantityPickerButton";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  iconName: IconName;
  accessibilityLabel: string;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

/** Stands beside a line's quantity. */
export const CartLineItemActionButton = ({ iconName, disabled = false, ...button }: Props) => (
  <Touchable {...button} disabled={disabled} accessibilityState={{ disabled }} hitSlop={HIT_SLOP_5}>
    <Box
      width={QUANTITY_PICKER_HEIGHT}
      height={QUANTITY_PICKER_HEIGHT}
      alignItems="center"
      justifyContent="center"
    >
      <Icon name={iconName} size="m" color={disabled ? "text-placeholder" : "text"} />
    </Box>
  </Touchable>
);
