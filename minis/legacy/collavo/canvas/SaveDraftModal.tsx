import { Spinner, Text, Touchable } from "@app/minis-legacy-sdk";
import { Modal, Pressable, StyleSheet, View } from "react-native";

interface Props {
  visible: boolean;
  /** A published board or a draft. */
  existingBoard?: boolean;
  isSaving: boolean;
  onSavePress: () => void;
  onDiscardPress: () => void;
  /** The user goes on with the board. */
  onClose: () => void;
}

const newBoard = {
  title: "Save your progress",
  description: "Do you want to save your current board as a draft?",
  discard: "Discard",
  save: "Save as draft",
};
const changes: typeof newBoard = {
  title: "Save your changes",
  description: "Do you want to save changes to this board?",
  discard: "Discard changes",
  save: "Save changes",
};

/** Asks what becomes of a board that isn't saved. */
export function SaveDraftModal({
  visible,
  existingBoard = false,
  isSaving,
  onSavePress,
  onDiscardPress,
  onClose,
}: Props) {
  const texts = existingBoard ? changes : newBoard;
  return (
    <Modal transparent visible={visible} animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <View style={styles.page}>
        <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
        <View style={styles.card}>
          <Text variant="sectionTitle" textAlign="center" accessibilityRole="header" style={styles.black}>
            {texts.title}
          </Text>
          <Text variant="bodyLarge" textAlign="center" style={styles.description}>
            {texts.description}
          </Text>
          <View style={styles.buttons}>
            <Touchable
              disabled={isSaving}
              style={[styles.button, styles.discard, isSaving && styles.disabled]}
              onPress={onDiscardPress}
            >
              <Text variant="buttonMedium" textAlign="center" style={styles.black}>
                {texts.discard}
              </Text>
            </Touchable>
            <Touchable
              accessibilityLabel={texts.save}
              disabled={isSaving}
              style={[styles.button, styles.save]}
              onPress={onSavePress}
            >
              {isSaving ? (
                <Spinner dark />
              ) : (
                <Text variant="buttonMedium" textAlign="center" style={styles.white}>
                  {texts.save}
                </Text>
              )}
            </Touchable>
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", padding: 24, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  card: { gap: 12, padding: 24, borderRadius: 16, backgroundColor: "#ffffff" },
  description: { color: "#4A4A4A" },
  buttons: { flexDirection: "row", gap: 12, marginTop: 12 },
  button: { flex: 1, minHeight: 40, justifyContent: "center", borderRadius: 10, padding: 4 },
  discard: { backgroundColor: "#ffffff", borderWidth: 1, borderColor: "#E1E1E1" },
  save: { backgroundColor: "#000000" },
  disabled: { opacity: 0.5 },
  black: { color: "#000000" },
  white: { color: "#ffffff" },
});
