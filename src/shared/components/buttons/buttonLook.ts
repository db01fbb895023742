import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import {
  type AppTheme,
  type ButtonVariant,
  type ColorToken,
  type RadiusToken,
  type SpacingToken,
  useResolver,
  useTheme,
} from "@/shared/components/theme/theme";
import { type ButtonSize, buttonSizeVariants, DEFAULT_BUTTON_BORDER_RADIUS } from "./buttonSizes";

export interface ButtonLookProps {
  /** Default "primary". */
  variant?: ButtonVariant;
  /** Default "m". */
  size?: ButtonSize;
  disabled?: boolean;
  /** Of the title. */
  color?: ColorToken;
  /** Of the title while disabled. */
  inactiveColor?: ColorToken;
  inactiveBackgroundColor?: ColorToken;
  paddingHorizontal?: SpacingToken;
  borderRadii?: RadiusToken;
  /** With round ends; a circle when it holds only an icon. */
  isCircular?: boolean;
  /** Its `color` is the title's. */
  style?: StyleProp<ViewStyle & { color?: ColorValue }>;
}

/** Of the ring that a browser draws around what the keyboard is on: clear of the button, so that it shows on any. */
export const focusRing = (colors: AppTheme["colors"]) =>
  ({ outlineColor: colors["border-brand"], outlineOffset: 2 }) as const;

/** How a button is drawn: the colours as plain values, and the style of its box. */
export function useButtonLook(
  { variant = "primary", size = "m", disabled, isCircular, ...props }: ButtonLookProps,
  hasOnlyIcon: boolean,
) {
  const { colors, buttonVariants, spacing } = useTheme();
  const look = buttonVariants[variant] ?? buttonVariants.primary;
  const sizes = buttonSizeVariants[size];
  const { color: ownColor, ...ownStyle } = StyleSheet.flatten(props.style) ?? {};

  const isSeeThrough = look.backgroundColor === "transparent";
  const inactiveBackground =
    props.inactiveBackgroundColor ?? (isSeeThrough ? "transparent" : "bg-fill-placeholder");
  const { borderWidth = 0 } = look;
  // A border takes its room from the padding: buttons side by side are equally high.
  const paddingVertical = spacing[sizes.paddingVertical] - borderWidth;

  const { style } = useResolver().box({
    alignItems: "center",
    justifyContent: "center",
    maxWidth: "100%",
    minHeight: sizes.minHeight,
    minWidth: isCircular ? sizes.minHeight : undefined,
    paddingHorizontal:
      props.paddingHorizontal ?? (hasOnlyIcon ? sizes.paddingVertical : sizes.paddingHorizontal),
    borderRadius: props.borderRadii ?? sizes.borderRadius,
    backgroundColor: look.backgroundColor,
    borderWidth,
    borderColor: disabled ? "border" : look.borderColor,
  });

  return {
    color: disabled
      ? colors[props.inactiveColor ?? "text-placeholder"]
      : ((ownColor as string | undefined) ?? colors[props.color ?? look.color]),
    backgroundColor: (ownStyle.backgroundColor as string | undefined) ?? colors[look.backgroundColor],
    style: [
      style as ViewStyle,
      { paddingVertical, ...focusRing(colors) },
      isCircular && !props.borderRadii && { borderRadius: DEFAULT_BUTTON_BORDER_RADIUS },
      ownStyle,
      disabled && { backgroundColor: colors[inactiveBackground] },
    ],
  };
}
