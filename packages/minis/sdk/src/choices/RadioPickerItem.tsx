/*
 * Draws a row with an optional picture, a label, an optional right label and a Radio, all one
 * touchable. The exported pair differs only in the picture: the outer component replaces a URL
 * that checkTrustedDomain refuses with null, and the row then shows its text alone. Which row is
 * selected is up to the caller.
 */
import type { TextVariant } from "../theme";
import type { ColorToken } from "../theme/colors";
import { useTextScaleSettings } from "../theme/useTextScaleSettings";
import { checkTrustedDomain } from "../trust";
import { Box } from "../views/Box";
import { FastImageBox } from "../views/FastImageBox";
import { Text } from "../views/Text";
import { Touchable } from "../views/Touchable";
import { getResizedImageUrl } from "./getResizedImageUrl";
import { Radio } from "./Radio";

/**
 * Used for the picture's box and for the size asked of getResizedImageUrl, so the two stay in
 * step.
 */
const IMAGE_SIZE = 24;

interface RadioPickerItemProps {
  label: string;
  onPress?: () => void;
  /**
   * Reaches screen readers as checked and selected, and the eye through the Radio.
   */
  selected?: boolean;
  imageUrl?: string | null;
  /** Such as a price, or why it can't be chosen. */
  rightLabel?: string;
  /**
   * Told to screen readers only: the row looks the same and can still be pressed.
   */
  loading?: boolean;
  /**
   * Blocks the press and strikes the label through; the right label stays as it is, to be read as
   * the reason.
   */
  disabled?: boolean;
  /** Of label and radio. */
  color?: ColorToken;
  /** Default "bodyLarge". */
  textVariant?: TextVariant;
}

/** A row to choose, one of several. */
export const RadioPickerItem = ({ imageUrl, ...props }: RadioPickerItemProps) => (
  <RadioPickerItemView {...props} imageUrl={checkTrustedDomain(imageUrl) ? imageUrl : null} />
);

/** The same with a picture from any host. */
export function RadioPickerItemView({
  label,
  onPress,
  selected = false,
  imageUrl,
  rightLabel,
  loading = false,
  disabled = false,
  color,
  textVariant = "bodyLarge",
}: RadioPickerItemProps) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  // Large text puts the right label and radio below the label, but only if there is a right label.
  // "M" with "Unavailable" takes two lines, while "M" alone keeps its radio beside it.
  const isStacked = Boolean(rightLabel) && isAccessibleFontScale;
  // The touchable speaks for its whole content, so the right label is joined to its name: "M" and
  // "Unavailable" become "M, Unavailable".
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={rightLabel ? `${label}, ${rightLabel}` : label}
      aria-checked={selected}
      aria-selected={selected}
      aria-busy={loading}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
    >
      <Box
        width="100%"
        flexDirection={isStacked ? "column" : "row"}
        alignItems={isStacked ? "flex-start" : "center"}
        borderRadius="radius-16"
      >
        <Box flexDirection="row" alignItems="center" flexGrow={1} flexShrink={1}>
          {imageUrl && (
            <FastImageBox
              testID="radio-picker-image"
              source={{ uri: getResizedImageUrl(imageUrl, IMAGE_SIZE) }}
              width={IMAGE_SIZE}
              height={IMAGE_SIZE}
              borderRadius="radius-4"
              marginRight="space-8"
            />
          )}
          <Text
            variant={textVariant}
            color={color}
            numberOfLines={2}
            flexShrink={1}
            textDecorationLine={disabled ? "line-through" : undefined}
          >
            {label}
          </Text>
        </Box>
        <Box flexDirection="row" alignItems="center">
          {rightLabel && (
            <Text variant={textVariant} numberOfLines={1} marginLeft={isStacked ? undefined : "space-8"}>
              {rightLabel}
            </Text>
          )}
          <Box paddingRight="space-2" marginLeft="space-8">
            <Radio active={selected} color={color} />
          </Box>
        </Box>
      </Box>
    </Touchable>
  );
}
