import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { ColorDot, type ColorOption } from "@/shared/components/forms/ColorDot";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";

const MAX_DOTS = 5;

interface Props {
  label: string;
  selectedValue?: string | number | readonly string[] | readonly ColorOption[] | null;
  /** Stands in place of the selected value. */
  CustomLabelComponent?: ReactNode;
  onPress: () => void;
  testID?: string;
}

export const isStringArray = (value: unknown): value is readonly string[] =>
  Array.isArray(value) && typeof value[0] === "string";

export const isColorOptionArray = (value: unknown): value is readonly ColorOption[] =>
  Array.isArray(value) && typeof value[0] === "object" && value[0]?.label !== undefined;

/** A filter with what is chosen for it; a press leads to its options. */
export function SelectorRowButton({ label, selectedValue, CustomLabelComponent, onPress, testID }: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const colors = isColorOptionArray(selectedValue) ? selectedValue : [];
  const text = colors.length
    ? colors.map((color) => color.label).join(", ")
    : isStringArray(selectedValue)
      ? selectedValue.join(", ")
      : String(Array.isArray(selectedValue) ? "" : (selectedValue ?? ""));

  return (
    <Touchable
      testID={testID}
      isListItem
      accessibilityRole="button"
      accessibilityLabel={[label, text].filter(Boolean).join(", ")}
      onPress={onPress}
    >
      <HStack alignItems="center" gap="space-8" paddingVertical="space-12">
        <Box
          flex={1}
          flexDirection={isAccessibleFontScale ? "column" : "row"}
          alignItems={isAccessibleFontScale ? "flex-start" : "center"}
          gap="space-12"
        >
          <Text>{label}</Text>
          {(!!CustomLabelComponent || !!text) && (
            <Box
              flexGrow={1}
              flexShrink={1}
              flexDirection="row"
              justifyContent="flex-end"
              alignItems="center"
            >
              {CustomLabelComponent ??
                (colors.length ? (
                  <HStack gap="space-4" alignItems="center">
                    {colors.slice(0, MAX_DOTS).map((color) => (
                      <ColorDot key={color.label} color={color} />
                    ))}
                    {colors.length > MAX_DOTS && (
                      <Text color="text-tertiary">{`+${colors.length - MAX_DOTS}`}</Text>
                    )}
                  </HStack>
                ) : (
                  <Text color="text-tertiary" numberOfLines={isAccessibleFontScale ? 2 : 1}>
                    {text}
                  </Text>
                ))}
            </Box>
          )}
        </Box>
        <Icon name="right-chevron" size="s" color="text-tertiary" />
      </HStack>
    </Touchable>
  );
}
