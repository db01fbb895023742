import { ScrollView, type StyleProp, type ViewStyle } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { Chip, type ChipProps } from "@/shared/components/forms/Chip";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";
import type { FilterButtonProps } from "./filterButtons";

interface Props {
  filters: readonly FilterButtonProps[];
  /** Gets the button's id. */
  onPress: (buttonId: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
  removePaddingBottom?: boolean;
  variant?: ChipProps["variant"];
  testID?: string;
}

/** A row of filters that scrolls to the side. */
export function FilterTrain({
  filters,
  onPress,
  containerStyle,
  removePaddingBottom = false,
  variant,
  testID,
}: Props) {
  const { spacing } = useTheme();
  return (
    <Box paddingBottom={removePaddingBottom ? undefined : "space-8"}>
      <ScrollView
        horizontal
        testID={testID}
        showsHorizontalScrollIndicator={false}
        alwaysBounceHorizontal={false}
        style={{ overflow: "visible" }}
        contentContainerStyle={[
          { paddingHorizontal: spacing["screen-margin"], alignItems: "center", gap: spacing["space-4"] },
          containerStyle,
        ]}
      >
        {filters.map((filter) => (
          <FilterPill
            key={filter.buttonId}
            {...filter}
            variant={variant}
            onPress={() => onPress(filter.buttonId)}
          />
        ))}
      </ScrollView>
    </Box>
  );
}

interface PillProps extends FilterButtonProps, Pick<ChipProps, "variant" | "onPress"> {}

function FilterPill({
  title,
  accessibilityLabel,
  isToggle,
  iconName,
  isActive,
  selectedValueLabel,
  defaultSelectedValue,
  variant,
  onPress,
  testID,
}: PillProps) {
  const { buttonVariants, textVariants } = useTheme();
  const { scaledDimension } = useTextScaleSettings();
  const { textVariant } = buttonVariants.buttonSmall;
  // The button without a title is as high as the others.
  const minHeight = scaledDimension(textVariants[textVariant].lineHeight.phone);
  const [first, ...others] = [selectedValueLabel ?? []].flat();
  const value = others.length ? `${first} +${others.length}` : first;
  const color = isActive ? "text-inverse" : "text";
  return (
    <Chip
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={isToggle && title ? "checkbox" : "button"}
      selectable={isToggle && Boolean(title)}
      selector={!isToggle}
      selected={isActive}
      selectedValue={[selectedValueLabel ?? []].flat().join(", ")}
      defaultSelectedValue={defaultSelectedValue}
      variant={variant}
      onPress={onPress}
    >
      <HStack alignItems="center" gap="space-4" minHeight={minHeight}>
        {iconName && <Icon name={iconName as IconName} size="s" color={color} />}
        {title && (
          <Text variant={textVariant} color={color}>
            {isActive && value ? value : title}
          </Text>
        )}
        {!isToggle && <Icon name="down-chevron" size="xxs" color={color} />}
      </HStack>
    </Chip>
  );
}
