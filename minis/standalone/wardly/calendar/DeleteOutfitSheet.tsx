import { Box, Text, Touchable } from "@app/minis-sdk";
import { ScrollView, StyleSheet } from "react-native";
import type { Outfit } from "../types";

interface Props {
  outfit: Outfit;
  onDelete: (id: string) => void;
  onClose: () => void;
}

export function DeleteOutfitSheet({ outfit: { id }, onDelete, onClose }: Props) {
  function confirm() {
    onDelete(id);
    onClose();
  }
  return (
    <ScrollView alwaysBounceVertical={false}>
      <Box width="100%" backgroundColor="bg-fill" padding="space-32">
        <Text
          variant="heroBold"
          accessibilityRole="header"
          maxFontSizeMultiplier={1.4}
          textAlign="center"
          marginBottom="space-24"
        >
          Delete Outfit
        </Text>
        <Text variant="bodyLarge" textAlign="center" marginBottom="space-32">
          Are you sure you want to delete this outfit? This action cannot be undone.
        </Text>
        <Box flexDirection="row">
          <Touchable accessibilityRole="button" onPress={onClose} style={[styles.button, styles.cancel]}>
            <Text {...label} style={styles.dark}>
              Cancel
            </Text>
          </Touchable>
          <Touchable accessibilityRole="button" onPress={confirm} style={[styles.button, styles.delete]}>
            <Text {...label} color="text-fixed-light">
              Delete
            </Text>
          </Touchable>
        </Box>
      </Box>
    </ScrollView>
  );
}

const label = { fontSize: 16, lineHeight: 22, fontWeight: "500", textAlign: "center" } as const;

const styles = StyleSheet.create({
  button: { flex: 1, marginHorizontal: 10, paddingVertical: 12, borderRadius: 10 },
  cancel: { borderWidth: 1, borderColor: "#e0e0e0" },
  delete: { backgroundColor: "#ff3b30" },
  dark: { color: "#333" },
});
