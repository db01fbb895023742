/*
 * Puts a RadioPickerItem into a box shaped like a button. Colours come from the theme by
 * `variant`, measures and text style from a table by `size`. The selection stays with the caller.
 */
import { type ButtonSize, buttonSizeVariants } from "../theme/sizes";
import type { SpacingToken } from "../theme/spacing";
import { type ButtonVariant, useTheme } from "../theme/theme";
import { Box } from "../views/Box";
import { RadioPickerItem } from "./RadioPickerItem";

interface RadioButtonProps {
  text: string;
  active?: boolean;
  onPress?: () => void;
  /** Default "m". */
  size?: ButtonSize;
  /** Default "space-12". */
  paddingHorizontal?: SpacingToken;
  /** Default "tertiary". */
  variant?: ButtonVariant;
}

/** A choice in the shape of a button. */
export function RadioButton({
  text,
  active,
  onPress,
  size = "m",
  paddingHorizontal = "space-12",
  variant = "tertiary",
}: RadioButtonProps) {
  // The background goes to the box, `color` to both the label and the radio inside it.
  const { backgroundColor, color } = useTheme().buttonVariants[variant];
  const { minHeight, borderRadius, paddingVertical, textVariant } = buttonSizeVariants[size];
  // The box only shapes and colours: the item within takes the press and carries the radio role.
  return (
    <Box
      {...{ minHeight, borderRadius, paddingVertical, paddingHorizontal, backgroundColor }}
      justifyContent="center"
    >
      <RadioPickerItem
        label={text}
        selected={active}
        color={color}
        textVariant={textVariant}
        onPress={onPress}
      />
    </Box>
  );
}
