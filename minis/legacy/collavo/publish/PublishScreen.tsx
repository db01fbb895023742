/*
 * Shows a small preview of the board, takes its title and audience, and offers to publish it or
 * keep it as a draft. What the user enters goes into the outfit context, from which
 * `usePublishing` reads it when a button is pressed. That hook also does the checks, the requests
 * and the navigation, so this component just renders its state.
 */
import {
  Box,
  IconButton,
  KeyboardAvoidingView,
  SafeAreaView,
  Spinner,
  Text,
  TextField,
  ToggleButton,
  useMinisDimensions,
} from "@app/minis-legacy-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { ScrollView, StatusBar, StyleSheet, View } from "react-native";
import { CANVAS_ASPECT_RATIO } from "../board";
import { useOutfitContext } from "../canvas/OutfitProvider";
import { Composition } from "../card/Composition";
import { ActionButton } from "../editor/ActionButton";
import { ThemeButton } from "../ThemeButton";
import type { Routes } from "../types";
import { usePublishing } from "./usePublishing";

/** Gives a board its title and its audience, and sends it off. */
export function PublishScreen({ route, navigation }: NativeStackScreenProps<Routes, "Publish">) {
  // A new board may come without params; both names are then undefined. A `boardId` means a
  // published board is being edited, which changes the button's label and removes the draft
  // button.
  const { draft, boardId } = route.params ?? {};
  const { canvasItems, transforms, selectedColor, boardTitle, isPrivate, setBoardTitle, setPrivate } =
    useOutfitContext();
  const { titleError, isPublishing, isSaving, handlePostPress, handleSaveDraft } = usePublishing({
    draft,
    boardId,
  });
  // Either way of sending locks the title, the audience and the draft button, so what is on screen
  // stays what was sent. The publish button isn't disabled here: `handlePostPress` itself ignores
  // presses while work is going on.
  const isBusy = isPublishing || isSaving;
  const { width: canvasWidth, height } = useMinisDimensions();
  // The smaller limit wins. On a window of 400 by 800 the width is at most 200, and the height at
  // most 280, since the second term times the ratio gives 800 * 0.35. That leaves room for the
  // form below.
  const width = Math.min(canvasWidth * 0.5, (height * 0.35) / CANVAS_ASPECT_RATIO);
  // With "handled", a tap on a button works while the keyboard is open instead of merely closing
  // it. The two toggles get no `disabled`, so `pointerEvents` on their parent blocks them while
  // busy.
  return (
    <SafeAreaView style={styles.page}>
      <StatusBar barStyle="light-content" />
      <View style={styles.header}>
        <IconButton name="back" variant="overlay" accessibilityLabel="Back" onPress={navigation.goBack} />
      </View>
      <KeyboardAvoidingView>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View
            style={[
              styles.board,
              { width, height: width * CANVAS_ASPECT_RATIO, backgroundColor: selectedColor },
            ]}
          >
            <Composition
              items={canvasItems}
              transforms={transforms}
              canvasWidth={canvasWidth}
              width={width}
            />
          </View>
          <Box backgroundColor="bg-fill" borderRadius="radius-16" padding="space-16" gap="space-16">
            <TextField
              label="Title"
              value={boardTitle}
              onChangeText={setBoardTitle}
              error={titleError}
              disabled={isBusy}
              returnKeyType="done"
            />
            <View
              accessibilityRole="radiogroup"
              pointerEvents={isBusy ? "none" : "auto"}
              style={styles.choices}
            >
              <View style={styles.choice}>
                <ToggleButton label="Public" selected={!isPrivate} onPress={() => setPrivate(false)} />
              </View>
              <View style={styles.choice}>
                <ToggleButton label="Private" selected={isPrivate} onPress={() => setPrivate(true)} />
              </View>
            </View>
            <Text variant="caption" color="text-secondary" textAlign="center">
              {isPrivate
                ? "Only you and people with its link see this board."
                : "Everybody sees this board in the feed."}
            </Text>
          </Box>
          <ThemeButton
            label={boardId ? "Save changes" : "Publish"}
            icon={isPublishing ? <Spinner dark /> : undefined}
            height={48}
            style={isSaving && styles.waiting}
            onPress={() => void handlePostPress()}
          />
          {/* A draft wouldn't know its board. */}
          {!boardId && (
            <ActionButton
              label={isSaving ? "Saving …" : "Save as draft"}
              disabled={isBusy}
              onPress={() => void handleSaveDraft()}
            />
          )}
        </ScrollView>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

/**
 * `choice` gives both toggles the same share of the row, whatever the length of their labels.
 * `waiting` dims the publish button while a draft is being saved, when it shows no spinner.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#000000" },
  header: { flexDirection: "row", paddingHorizontal: 8, paddingVertical: 4 },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
  board: { alignSelf: "center", borderRadius: 16, overflow: "hidden" },
  choices: { flexDirection: "row", gap: 8 },
  choice: { flex: 1 },
  waiting: { opacity: 0.5 },
});
