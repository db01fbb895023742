import type { StyleProp, ViewStyle } from "react-native";
import { Box } from "../views/Box";
import { IconButton } from "../views/IconButton";
import { Text } from "../views/Text";
import { Touchable } from "../views/Touchable";

export const HEADER_HEIGHT = 72;
export const HEADER_BORDER_RADIUS = "radius-16";
export const HEADER_ICON_SIZE = "m";

const corner = { position: "absolute", top: 0, width: 72, height: HEADER_HEIGHT } as const;
/** The corners that the title leaves to icons. */
export const HEADER_ICON_LEFT_BOUNDING_BOX = { ...corner, left: 0 } as const;
export const HEADER_ICON_RIGHT_BOUNDING_BOX = { ...corner, right: 0 } as const;

interface ForegroundProps {
  onPressClose: () => void;
  /** Makes the title a button. */
  onPressHeaderText?: () => void;
  headerText?: string;
  style?: StyleProp<ViewStyle>;
}

/** The upper end of a sheet that reaches the screen's sides: a title in the middle, a cross at the right. */
export const SheetHeader = (props: Omit<ForegroundProps, "style">) => (
  <Box width="100%" height={HEADER_HEIGHT}>
    <SheetHeaderBackground />
    <SheetHeaderForeground {...props} />
  </Box>
);

export const SheetHeaderBackground = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Box
    position="absolute"
    top={0}
    width="100%"
    height={HEADER_HEIGHT}
    backgroundColor="bg-fill"
    borderTopLeftRadius={HEADER_BORDER_RADIUS}
    borderTopRightRadius={HEADER_BORDER_RADIUS}
    style={style}
  />
);

export function SheetHeaderForeground({
  onPressClose,
  onPressHeaderText,
  headerText,
  style,
}: ForegroundProps) {
  const title = (
    <Text
      variant="subtitle"
      textAlign="center"
      numberOfLines={2}
      // Two lines fit into the header.
      maxFontSizeMultiplier={1.5}
      accessibilityRole={onPressHeaderText ? undefined : "header"}
    >
      {headerText}
    </Text>
  );
  return (
    <Box
      position="absolute"
      top={0}
      width="100%"
      height={HEADER_HEIGHT}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      style={[{ paddingHorizontal: corner.width }, style]}
    >
      {headerText && onPressHeaderText && <Touchable onPress={onPressHeaderText}>{title}</Touchable>}
      {headerText && !onPressHeaderText && title}
      <Box {...HEADER_ICON_RIGHT_BOUNDING_BOX} alignItems="center" justifyContent="center">
        <IconButton
          name="close"
          variant="plain"
          size={HEADER_ICON_SIZE}
          accessibilityLabel="Close"
          onPress={onPressClose}
        />
      </Box>
    </Box>
  );
}
