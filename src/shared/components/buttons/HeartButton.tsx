import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Spacing } from "@/shared/components/theme/sizes";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { touchMargin } from "./buttonSizes";

export const FAVORITES_BUTTON_TEST_ID = "FAVORITES_BUTTON";

const sizes = {
  medium: { area: Spacing["space-32"], heart: Spacing["space-16"] },
  large: { area: 43, heart: Spacing["space-20"] },
};

interface Props {
  isSelected: boolean;
  accessibilityLabel: string;
  onPress: () => void;
  size: keyof typeof sizes;
  /** Of the heart. */
  color: ColorToken;
  backgroundColor: ColorToken;
  borderVisible?: boolean;
}

/** The round heart that marks what the user has saved. */
export function HeartButton({
  isSelected,
  accessibilityLabel,
  onPress,
  size,
  color,
  backgroundColor,
  borderVisible = false,
}: Props) {
  const { area, heart } = sizes[size];
  return (
    <Touchable
      testID={FAVORITES_BUTTON_TEST_ID}
      accessibilityRole="togglebutton"
      accessibilityState={{ checked: isSelected }}
      accessibilityLabel={accessibilityLabel}
      feedback="opacity"
      hitSlop={touchMargin(area)}
      onPress={() => onPress()}
    >
      <Box
        width={area}
        height={area}
        alignItems="center"
        justifyContent="center"
        overflow="hidden"
        borderRadius="radius-max"
        backgroundColor={backgroundColor}
        borderWidth={borderVisible ? 1 : 0}
        borderColor="border"
      >
        <Icon name={isSelected ? "favorites-filled" : "favorites"} sizeInPixels={heart} color={color} />
      </Box>
    </Touchable>
  );
}
