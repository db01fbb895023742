import {
  Button,
  Icon,
  IconButton,
  Image,
  Spinner,
  showAlert,
  Text,
  Touchable,
  useSafeAreaInsets,
} from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSavedAnalyses } from "../analysis/useSavedAnalyses";
import { colors, looks } from "../look";
import { PillButton } from "../PillButton";
import { ScreenHeader } from "../ScreenHeader";
import type { Routes, SavedAnalysis } from "../types";
import { analysisDate } from "./analysisDate";

type Props = NativeStackScreenProps<Routes, "History">;

export function HistoryScreen({ navigation }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { analyses, hasFailed, load, remove } = useHistory();
  const newAnalysis = (
    <PillButton
      variant="black"
      text="New analysis"
      onPress={() => navigation.popTo("Home")}
      style={styles.button}
    />
  );
  return (
    <View style={looks.whitePage}>
      <ScreenHeader title="Your analyses" />
      {analyses?.length ? (
        <ScrollView contentContainerStyle={{ paddingBottom: 20 + bottom }}>
          {analyses.map((analysis) => (
            <HistoryRow
              key={analysis.date}
              analysis={analysis}
              onOpen={() => navigation.navigate("History.Details", { analysis })}
              onRemove={() => confirmRemoval(() => void remove(analysis))}
            />
          ))}
          {newAnalysis}
        </ScrollView>
      ) : (
        <View style={looks.center}>
          {analyses ? (
            <>
              <Text textAlign="center" style={looks.soft}>
                Analyses that you save are kept here.
              </Text>
              {newAnalysis}
            </>
          ) : hasFailed ? (
            <>
              <Text textAlign="center" style={looks.soft}>
                Your analyses didn't load.
              </Text>
              <Button variant="secondary" text="Try again" onPress={() => void load()} />
            </>
          ) : (
            <Spinner size="large" />
          )}
        </View>
      )}
    </View>
  );
}

function useHistory() {
  const { loadAnalyses, removeAnalysis } = useSavedAnalyses();
  const [analyses, setAnalyses] = useState<SavedAnalysis[]>();
  const [hasFailed, setFailed] = useState(false);

  async function load() {
    setFailed(false);
    await loadAnalyses().then(setAnalyses, () => setFailed(true));
  }
  async function remove(analysis: SavedAnalysis) {
    await removeAnalysis(analysis).then(
      () => setAnalyses((before) => before?.filter((each) => each !== analysis)),
      () => showAlert({ title: "The analysis could not be deleted" }),
    );
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit to the screen is a new one.
  useEffect(() => void load(), []);
  return { analyses, hasFailed, load, remove };
}

const confirmRemoval = (remove: () => void) =>
  showAlert({
    title: "Delete this analysis?",
    message: "Its photo is deleted, too.",
    buttons: [
      { text: "Cancel", style: "cancel" },
      { text: "Delete", style: "destructive", onPress: remove },
    ],
  });

interface RowProps {
  analysis: SavedAnalysis;
  onOpen: () => void;
  onRemove: () => void;
}

function HistoryRow({ analysis: { date, imageUri, result }, onOpen, onRemove }: RowProps) {
  const day = analysisDate(date, { dateStyle: "medium" });
  return (
    <View style={styles.row}>
      <Touchable onPress={onOpen} style={styles.opener}>
        <Image source={{ uri: imageUri }} style={styles.photo} />
        <View style={styles.texts}>
          <Text variant="bodyLargeBold" style={looks.ink}>
            {`${result.skinType} skin`}
          </Text>
          <Text variant="bodySmall" style={looks.soft}>
            {day}
          </Text>
        </View>
        <Icon name="chevron-right" size="s" color="text-tertiary" />
      </Touchable>
      <IconButton
        variant="plain"
        size="s"
        name="delete"
        accessibilityLabel={`Delete the analysis from ${day}`}
        onPress={onRemove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.faint,
  },
  opener: { flex: 1, flexDirection: "row", alignItems: "center", gap: 16 },
  photo: { width: 60, height: 60, borderRadius: 8 },
  texts: { flex: 1 },
  button: { alignSelf: "center", marginTop: 20 },
});
