/*
 * Draws a label and the chosen value as one pressable row. The text scale settings give the row's
 * direction, and with accessible font sizes they also lift the label's limit of half the width. It
 * keeps no state: the caller passes the value in and opens the choice on a press.
 */
import { Icon } from "../icons/Icon";
import { useTextScaleSettings } from "../theme/useTextScaleSettings";
import { Box, type BoxTokenProps } from "../views/Box";
import { PressableAnimated } from "../views/PressableAnimated";
import { Text } from "../views/Text";

/**
 * Pairs the two text styles, so that label and value change size together.
 */
const sizes = {
  s: { label: "captionBold", value: "caption" },
  m: { label: "bodyTitleLarge", value: "bodyLarge" },
} as const;

/** Also takes how its row is laid out. */
interface SelectorProps extends BoxTokenProps {
  label: string;
  /**
   * Undefined leaves the value blank; the row can still be pressed.
   */
  selectedValue?: string;
  /**
   * Whether the row takes presses depends on `editable` alone, so without this a press simply does
   * nothing.
   */
  onPress?: () => void;
  /** Default "m". */
  size?: keyof typeof sizes;
  /** Whether there is another choice. Default true. */
  editable?: boolean;
}

/** A row with what is chosen; a press leads to the choice. */
export function Selector({
  label,
  selectedValue,
  onPress,
  size = "m",
  editable = true,
  ...layout
}: SelectorProps) {
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  // `layout` is spread after the row's own settings and wins over them: a caller's
  // `paddingVertical` replaces "space-16", and a `flexDirection` replaces that of the text scale.
  return (
    <PressableAnimated bounceOnPress={false} disabled={!editable} onPress={() => onPress?.()}>
      <Box
        flexDirection={flexDirection}
        alignItems={isAccessibleFontScale ? "stretch" : "center"}
        justifyContent="space-between"
        paddingVertical="space-16"
        borderTopWidth={1}
        borderColor="border"
        {...layout}
      >
        <Box flexShrink={1} maxWidth={isAccessibleFontScale ? undefined : "50%"} marginRight="space-16">
          <Text testID="Label" variant={sizes[size].label} numberOfLines={1}>
            {label}
          </Text>
        </Box>
        <Box flexDirection="row" alignItems="center" flexGrow={1} flexShrink={1}>
          <Text
            testID="Selected Value"
            variant={sizes[size].value}
            textAlign="right"
            numberOfLines={1}
            flex={1}
            marginRight="space-8"
          >
            {selectedValue}
          </Text>
          {editable && <Icon name="up-down" size="s" />}
        </Box>
      </Box>
    </PressableAnimated>
  );
}
