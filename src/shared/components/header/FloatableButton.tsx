import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { getIconButtonSizeInPixels } from "@/shared/components/buttons/buttonSizes";
import { FloatingIconButtonBackground } from "@/shared/components/buttons/FloatingIconButtonBackground";
import type { ShadowVariant } from "@/shared/components/theme/theme";

/** Points. */
export const BUTTON_BORDER_WIDTH = 0.5;

const BUTTON_SIZE = getIconButtonSizeInPixels("l");

export interface FloatableButtonProps extends Omit<BoxProps, "width" | "height"> {
  /** Draws a background behind the children, so that they stand out from what they float over. */
  floating?: boolean;
  /** The background is frosted instead of raised. */
  transparent?: boolean;
  showBorder?: boolean;
  round?: boolean;
  doubleShadow?: boolean;
  /** Of the background. */
  floatingStyle?: StyleProp<ViewStyle>;
  /** Points, while floating. Default: those of a large icon button. */
  width?: number;
  height?: number;
}

/** Holds a button of a header or a bar. */
export function FloatableButton({
  floating = false,
  transparent = false,
  showBorder = false,
  round = false,
  doubleShadow = false,
  floatingStyle,
  width = BUTTON_SIZE,
  height = BUTTON_SIZE,
  children,
  ...props
}: FloatableButtonProps) {
  return (
    <Box alignItems="center" justifyContent="center" {...(floating && { width, height })} {...props}>
      {floating && (
        <Box style={[StyleSheet.absoluteFill, styles.centred]}>
          <ConditionalElevatedBox
            hasShadow={!transparent}
            shadow="l"
            width={width}
            height={height}
            borderRadius={round ? "radius-max" : "radius-12"}
            {...(showBorder && { borderWidth: BUTTON_BORDER_WIDTH, borderColor: "border" })}
            overflow={transparent ? "hidden" : undefined}
            style={floatingStyle}
          >
            {transparent && <FloatingIconButtonBackground />}
            {doubleShadow && (
              <ElevatedBox
                shadow="navS"
                borderRadius="radius-max"
                style={[StyleSheet.absoluteFill, floatingStyle]}
              />
            )}
          </ConditionalElevatedBox>
        </Box>
      )}
      {children}
    </Box>
  );
}

interface ConditionalElevatedBoxProps extends BoxProps {
  hasShadow: boolean;
  shadow?: ShadowVariant;
}

export function ConditionalElevatedBox({ hasShadow, shadow, ...props }: ConditionalElevatedBoxProps) {
  return hasShadow ? (
    <ElevatedBox shadow={shadow} {...props} />
  ) : (
    <Box backgroundColor="transparent" {...props} />
  );
}

const styles = StyleSheet.create({
  // A background of another size than the holder's stays centred behind the children.
  centred: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
});
