import { iconsMap, Touchable, useTheme } from "@app/minis-legacy-sdk";
import { StyleSheet, TextInput, View } from "react-native";

interface Props {
  text: string;
  onChangeText: (text: string) => void;
}

/** Lies over the lower end of the products. */
export function SearchField({ text, onChangeText }: Props) {
  const { fontFamily } = useTheme().textVariants.bodyLarge;
  return (
    <View style={styles.field}>
      {!text && <iconsMap.search width={20} height={20} color="#000000" opacity={0.5} />}
      <TextInput
        accessibilityLabel="Search products"
        placeholder="Search products"
        placeholderTextColor="#00000080"
        value={text.toLowerCase()}
        onChangeText={onChangeText}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        style={[styles.input, { fontFamily }]}
      />
      {!!text && (
        <Touchable
          accessibilityLabel="Clear"
          hitSlop={10}
          onPress={() => onChangeText("")}
          style={styles.clear}
        >
          <iconsMap.close width={14} height={14} color="#000000" />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    position: "absolute",
    left: 16,
    right: 16,
    bottom: 12,
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: "#ffffff",
    boxShadow: "0 2px 12px rgba(0, 0, 0, 0.15)",
  },
  input: {
    flex: 1,
    height: 44,
    padding: 0,
    fontSize: 16,
    color: "#000000",
    outlineWidth: 0,
    outlineStyle: "solid",
  },
  clear: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#00000014",
  },
});
