import { Icon, Text, Touchable } from "@app/minis-sdk";
import { colord } from "colord";
import { StyleSheet, View } from "react-native";
import { MaskedImageSkia } from "../analysis/MaskedImageSkia";

interface Props {
  resultsCount: number;
  imageUrl: string;
  maskUrl: string;
  /** As text, such as "Just now". */
  timestamp: string;
  color: string;
  onPress: () => void;
  onDelete: () => void;
}

export const PreviousSearch = (props: Props) => (
  <View style={styles.row}>
    <Touchable accessibilityRole="button" onPress={props.onPress} style={styles.opener}>
      <View style={[styles.thumbnail, { backgroundColor: lighten(props.color) }]}>
        <MaskedImageSkia imageUri={props.imageUrl} maskUri={props.maskUrl} />
      </View>
      <View style={styles.texts}>
        <Text fontSize={14} lineHeight={20} style={styles.age}>
          {props.timestamp}
        </Text>
        <Text fontSize={16} lineHeight={22} fontWeight="600" style={styles.count}>
          {`${props.resultsCount} ${props.resultsCount === 1 ? "Result" : "Results"}`}
        </Text>
      </View>
    </Touchable>
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`Delete the search from ${props.timestamp.toLowerCase()}`}
      hitSlop={12}
      onPress={props.onDelete}
    >
      <Icon name="close" size="s" />
    </Touchable>
  </View>
);

/** Halfway to white. */
function lighten(color: string) {
  const { r, g, b } = colord(color).toRgb();
  return colord({ r: (r + 255) / 2, g: (g + 255) / 2, b: (b + 255) / 2 }).toHex();
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 20, paddingVertical: 10 },
  opener: { flex: 1, flexDirection: "row", alignItems: "center", gap: 16 },
  thumbnail: { width: 72, height: 72, borderRadius: 8, overflow: "hidden" },
  texts: { flex: 1 },
  age: { color: "rgba(0, 0, 0, 0.6)" },
  count: { color: "#000000" },
});
