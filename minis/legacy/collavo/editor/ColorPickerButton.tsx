/*
 * Shows the current colour as a square button and opens a sheet with a picker, a hue slider and
 * fixed swatches. A colour goes to onColorSelect when a choice is completed, not during the drag,
 * and the sheet stays open for further tries. The sheet has a header of its own in place of the
 * standard close button.
 */
import { iconsMap, Text, Touchable, useReportInteraction, useSheet } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";
import ColorPicker, { HueSlider, Panel1, Swatches } from "reanimated-color-picker";

const SWATCHES = ["#C3C3C3", "#007AFF", "#01FAA3", "#A723FF", "#FFCC00", "#FF3B30"];

/** Boards know no transparency. */
const withoutAlpha = (hex: string) => hex.replace(/(#[0-9a-f]{6})[0-9a-f]{2}/i, "$1");

interface Props {
  selectedColor: string;
  /**
   * Gets six hex digits: a "#007affff" from the picker arrives as "#007aff", and a colour that has
   * only six passes unchanged.
   */
  onColorSelect: (color: string) => void;
}

/** Shows the board's colour, and opens a sheet to change it. */
export function ColorPickerButton({ selectedColor, onColorSelect }: Props) {
  const showSheet = useSheet();
  const reportInteraction = useReportInteraction();
  function open() {
    reportInteraction({ interactionType: "color_picker_button_tapped" });
    // The picker starts from the colour the board had when the button was pressed, as the content
    // closes over that value.
    const dismiss = showSheet(
      () => (
        <ColorPicker
          value={selectedColor}
          thumbSize={24}
          thumbShape="circle"
          sliderThickness={25}
          boundedThumb
          style={styles.picker}
          onCompleteJS={({ hex }) => onColorSelect(withoutAlpha(hex))}
        >
          <Panel1 style={styles.panel} />
          <HueSlider style={styles.slider} />
          <Swatches colors={SWATCHES} style={styles.swatches} />
        </ColorPicker>
      ),
      {
        // The arrow reads dismiss only at the press. By then showSheet has returned; handing over
        // dismiss itself could read it before it has a value, if the header is rendered during the
        // call.
        HeaderComponent: () => <ColorsHeader onClose={() => dismiss()} />,
        showCloseButton: false,
        containerStyle: styles.sheet,
      },
    );
  }
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel="Board color"
      onPress={open}
      style={[styles.button, { backgroundColor: selectedColor }]}
    />
  );
}

/**
 * Stands outside the component since it needs nothing from it but the way to close.
 */
const ColorsHeader = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.header}>
    <Text accessibilityRole="header" style={styles.title}>
      Colors
    </Text>
    <Touchable accessibilityLabel="Close" hitSlop={12} onPress={onClose} style={styles.close}>
      <iconsMap.close width={16} height={16} color="#ffffff" />
    </Touchable>
  </View>
);

/**
 * The slider's radius of 13 rounds off its thickness of 25 completely.
 */
const styles = StyleSheet.create({
  button: { width: 48, height: 48, borderRadius: 8, borderWidth: 1, borderColor: "#ffffff66" },
  sheet: { backgroundColor: "#323232" },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { color: "#ffffff", fontSize: 17, fontWeight: "600" },
  close: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#ffffff33",
  },
  picker: { gap: 20, paddingHorizontal: 16 },
  panel: { height: 180, borderRadius: 16 },
  slider: { borderRadius: 13 },
  swatches: { justifyContent: "space-between" },
});
