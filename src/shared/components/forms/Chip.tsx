import { createContext, type ReactNode, useContext } from "react";
import type { AccessibilityProps, StyleProp, ViewStyle } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";

export interface ChipProps extends Pick<AccessibilityProps, "accessibilityLabel" | "accessibilityRole"> {
  /** A text or a number is drawn by the chip, anything else as it is. */
  children?: ReactNode;
  onPress?: () => void;
  /** Makes it a checkbox. */
  selectable?: boolean;
  selected?: boolean;
  /** It shows a chosen value, and a press changes it. */
  selector?: boolean;
  selectedValue?: string;
  /** Read out while nothing is chosen. */
  defaultSelectedValue?: string;
  /** Of the label, until the chip is selected. */
  color?: ColorToken;
  /** With round ends. */
  circular?: boolean;
  /** "store" takes the colours of the store around it. */
  variant?: "default" | "store";
  borderColor?: ColorToken;
  /** Of the row with the label. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface StoreChipLook {
  backgroundColor?: string;
  /** While not selected. */
  borderStyle?: ViewStyle;
}

/** A store's pages give its colours to the chips on them. */
export const StoreChipLookContext = createContext<StoreChipLook>({});

/** A small pill: a plain button, a choice to switch on and off, or a selector with its value. */
export function Chip({
  children,
  onPress,
  selectable = false,
  selected = false,
  selector = false,
  selectedValue,
  defaultSelectedValue,
  accessibilityLabel,
  accessibilityRole,
  color = "text",
  circular = false,
  variant = "default",
  borderColor = selected ? "bg-fill-inverse" : "border",
  style,
  testID,
}: ChipProps) {
  const { buttonVariants } = useTheme();
  const store = useContext(StoreChipLookContext);
  const isStore = variant === "store";

  const role = selector ? "spinbutton" : selectable ? "checkbox" : "button";
  const background = selected ? "bg-fill-inverse" : isStore ? "bg-overlay-highlight-hover" : "transparent";
  const isText = typeof children === "string" || typeof children === "number";

  return (
    <Box
      overflow="hidden"
      borderRadius={circular ? "radius-max" : "radius-8"}
      borderWidth={isStore ? 0 : 1}
      borderColor={borderColor}
      // Under the border too, where the row's own background leaves a seam.
      backgroundColor={selected ? background : undefined}
      style={isStore && !selected && store.borderStyle}
    >
      <ConditionalTouchable
        accessibilityLabel={accessibilityLabel}
        accessibilityRole={accessibilityRole ?? role}
        accessibilityState={selectable && !selector ? { checked: selected } : undefined}
        accessibilityValue={selector ? { text: selectedValue || defaultSelectedValue } : undefined}
        onPress={onPress && (() => onPress())}
        testID={testID}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          padding="space-8"
          backgroundColor={background}
          style={[isStore && !selected && { backgroundColor: store.backgroundColor }, style]}
        >
          {isText ? (
            <Text variant={buttonVariants.buttonSmall.textVariant} color={selected ? "text-inverse" : color}>
              {children}
            </Text>
          ) : (
            children
          )}
        </Box>
      </ConditionalTouchable>
    </Box>
  );
}
