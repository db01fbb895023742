import type { AccessibilityProps, GestureResponderEvent, Insets, StyleProp, ViewStyle } from "react-native";
import { Box, type BoxTokenProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { ICON_SIZES } from "@/shared/components/icons/sizes";
import type { IconName } from "@/shared/components/icons/types";
import {
  type ButtonVariant,
  type ColorToken,
  type RadiusToken,
  useResolver,
  useTheme,
} from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { focusRing } from "./buttonLook";
import { getIconButtonSizeInPixels, type IconButtonSize, touchMargin } from "./buttonSizes";
import { FloatingIconButtonBackground } from "./FloatingIconButtonBackground";
import { TovoSpinner } from "./Spinner";

export interface IconButtonProps extends AccessibilityProps, Omit<BoxTokenProps, "borderRadius"> {
  name: IconName;
  onPress?: (event: GestureResponderEvent) => void;
  /** Default "l", which is 44 points across. */
  size?: IconButtonSize;
  /** Default "primary". */
  variant?: ButtonVariant;
  /** Of the icon, in place of the variant's. */
  color?: ColorToken;
  /** A colour that is no token; wins over `color`. */
  colorOverride?: string;
  disabled?: boolean;
  /** Shows a spinner in the icon's place and takes no press. */
  loading?: boolean;
  /** The icon alone, for within a line of other things. */
  inline?: boolean;
  /** Default: what is missing to 44 points. */
  hitSlop?: Insets;
  /** -1 is no stop of the tab key. */
  tabIndex?: 0 | -1;
  /** Default "radius-max". */
  borderRadius?: RadiusToken;
  /** Of the box around the icon. */
  overrideIconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * A round button with one icon. Give it a label.
 *
 * @noUseSignals
 */
export function IconButton({
  name,
  onPress,
  size = "l",
  variant = "primary",
  color,
  colorOverride,
  disabled = false,
  loading = false,
  inline = false,
  hitSlop,
  borderRadius = "radius-max",
  overrideIconStyle,
  accessibilityState,
  style,
  testID,
  ...props
}: IconButtonProps) {
  const { colors, buttonVariants } = useTheme();
  const look = buttonVariants[variant] ?? buttonVariants.primary;
  const isBlurred = variant === "blurred" && !disabled;
  const { color: _, ...lookOfBox } = look;
  const fill = disabled ? { backgroundColor: "bg-fill-placeholder" as const } : !isBlurred && lookOfBox;
  const iconColor = disabled ? "text-placeholder" : (color ?? look.color);
  const diameter = inline ? ICON_SIZES[size] : getIconButtonSizeInPixels(size);
  const margin = touchMargin(diameter);

  const { style: boxStyle, ...rest } = useResolver().box({
    alignItems: "center",
    justifyContent: "center",
    width: diameter,
    height: diameter,
    ...(!inline && { overflow: "hidden", borderRadius, ...fill }),
    ...props,
  });

  return (
    <Touchable
      {...rest}
      testID={testID}
      // A ripple would fill the corners around the circle.
      androidOverrideFeedback="opacity"
      accessibilityState={{ disabled, busy: loading, ...accessibilityState }}
      disabled={disabled}
      onPress={loading ? undefined : onPress}
      hitSlop={hitSlop ?? { top: margin, bottom: margin, left: margin, right: margin }}
      style={[boxStyle as ViewStyle, focusRing(colors), style]}
    >
      {isBlurred && !inline && <FloatingIconButtonBackground />}
      <Box style={overrideIconStyle}>
        {loading ? (
          <TovoSpinner sizeInPixels={ICON_SIZES[size]} color={colorOverride ?? colors[iconColor]} />
        ) : (
          <Icon
            name={name}
            size={size}
            color={iconColor}
            colorOverride={disabled ? undefined : colorOverride}
          />
        )}
      </Box>
    </Touchable>
  );
}

export default IconButton;
