import { Icon } from "../icons/Icon";
import { ICON_SIZES } from "../theme/sizes";
import { Box } from "../views/Box";
import { PressableAnimated } from "../views/PressableAnimated";

const variants = {
  default: { background: "bg-fill-placeholder", icon: "text-tertiary" },
  overlay: { background: "bg-overlay-fixed-icon", icon: "text-fixed-light" },
} as const;

interface SheetCloseButtonProps {
  onClose?: () => void;
  /** Points; default 24. */
  touchDiameter?: number;
  accessibilityLabel?: string;
  /** "overlay" stands on pictures. */
  variant?: keyof typeof variants;
  testID?: string;
}

export function SheetCloseButton({
  onClose,
  touchDiameter = ICON_SIZES.m,
  accessibilityLabel,
  variant = "default",
  testID,
}: SheetCloseButtonProps) {
  const { background, icon } = variants[variant];
  return (
    <PressableAnimated
      hitSlop={16}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={() => onClose?.()}
    >
      <Box
        width={touchDiameter}
        height={touchDiameter}
        padding="space-4"
        alignItems="center"
        justifyContent="center"
        borderRadius="radius-16"
        backgroundColor={background}
      >
        <Icon name="cross-bold" size="xxs" color={icon} />
      </Box>
    </PressableAnimated>
  );
}
