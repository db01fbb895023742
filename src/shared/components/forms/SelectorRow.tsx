import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CheckboxMark } from "./Checkbox";
import { ColorDot, type ColorOption } from "./ColorDot";
import { Radio } from "./Radio";

interface SelectorRowProps {
  label?: string | null;
  /** A second line. */
  subLabel?: string | null;
  /** In place of the texts, where `leftElement` says a part of it. */
  accessibilityLabel?: string;
  selected?: boolean;
  /** Several rows of the list can be selected. */
  multiSelect?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  /** The option is still loading: a placeholder stands for its label. */
  loading?: boolean;
  /** The option is a colour: `color`. */
  isColor?: boolean;
  color?: ColorOption;
  leftElement?: ReactNode;
  /** Of a small picture before the label. */
  imageUrl?: string | null;
  /** Not to be had at the moment, but it can be chosen. */
  inactive?: boolean;
  /** At the end, such as "Sold out". */
  rightLabel?: string | null;
  testID?: string;
}

/** An option of a list, with the mark of the choice. It stands within the list's margins. */
export function SelectorRow({
  label,
  subLabel,
  accessibilityLabel,
  selected = false,
  multiSelect = false,
  onPress,
  disabled = false,
  loading = false,
  isColor = false,
  color,
  leftElement,
  imageUrl,
  inactive = false,
  rightLabel,
  testID,
}: SelectorRowProps) {
  const name = label ?? color?.label;
  return (
    <Touchable
      testID={testID}
      isListItem
      accessibilityRole={multiSelect ? "checkbox" : "radio"}
      accessibilityLabel={accessibilityLabel ?? [name, subLabel, rightLabel].filter(Boolean).join(", ")}
      accessibilityState={{ checked: selected, disabled, busy: loading }}
      disabled={disabled || loading}
      onPress={() => onPress?.()}
    >
      {/* Sheets reckon with this padding: see `useOptionRowStyles`. */}
      <Box
        flexDirection="row"
        alignItems="center"
        gap="space-12"
        paddingVertical="space-12"
        opacity={disabled ? 0.5 : undefined}
      >
        {leftElement}
        {isColor && color && <ColorDot color={color} />}
        {!!imageUrl && (
          <FastImageBox
            source={{ uri: imageUrl }}
            width={40}
            height={40}
            borderRadius="radius-8"
            opacity={inactive ? 0.5 : undefined}
          />
        )}
        <Box flex={1}>
          {loading ? (
            <PlaceholderBox isText width="60%" height={24} />
          ) : (
            <Text color={inactive ? "text-tertiary" : "text"}>{name}</Text>
          )}
          {!!subLabel && (
            <Text variant="bodySmall" color="text-tertiary">
              {subLabel}
            </Text>
          )}
        </Box>
        {!!rightLabel && (
          <Text variant="bodySmall" color="text-tertiary">
            {rightLabel}
          </Text>
        )}
        {multiSelect ? <CheckboxMark checked={selected} /> : <Radio active={selected} size="m" />}
      </Box>
    </Touchable>
  );
}

export default SelectorRow;
