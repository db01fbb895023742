import { Chip, type ChipProps } from "@/shared/components/forms/Chip";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";

interface Props extends Pick<ChipProps, "variant" | "onPress" | "defaultSelectedValue" | "testID"> {
  title?: string;
  accessibilityLabel?: string;
  iconName?: string;
  /** A press switches it on and off. */
  isToggle?: boolean;
  /** A press leads to a choice. */
  opensChoice?: boolean;
  isActive?: boolean;
  /** What was chosen. It shows in place of the title. */
  selectedValueLabel?: string | readonly string[];
}

/** One chip of a bar of filters. */
export function FilterChip({
  title,
  accessibilityLabel = title,
  iconName,
  isToggle = false,
  opensChoice = false,
  isActive = false,
  selectedValueLabel,
  ...chip
}: Props) {
  const { buttonVariants, textVariants } = useTheme();
  const { scaledDimension } = useTextScaleSettings();
  const { textVariant } = buttonVariants.buttonSmall;
  // The chip without a title is as high as the others.
  const minHeight = scaledDimension(textVariants[textVariant].lineHeight.phone);
  const values = [selectedValueLabel ?? []].flat();
  const [first, ...others] = values;
  const value = others.length ? `${first} +${others.length}` : first;
  const color = isActive ? "text-inverse" : "text";
  const isCheckbox = isToggle && Boolean(title);
  return (
    <Chip
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={isCheckbox ? "checkbox" : "button"}
      selectable={isCheckbox}
      selector={opensChoice}
      selected={isActive}
      selectedValue={values.join(", ")}
      {...chip}
    >
      <HStack alignItems="center" gap="space-4" minHeight={minHeight}>
        {iconName && <Icon name={iconName as IconName} size="s" color={color} />}
        {title && (
          <Text variant={textVariant} color={color}>
            {isActive && value ? value : title}
          </Text>
        )}
        {opensChoice && <Icon name="down-chevron" size="xxs" color={color} />}
      </HStack>
    </Chip>
  );
}
