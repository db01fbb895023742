import {
  Button,
  Spinner,
  Text,
  useErrorToast,
  useReportInteraction,
  useSafeAreaInsets,
} from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { formatTimestamp } from "../analysis/formatTimestamp";
import { Header } from "../Header";
import type { SavedSearch } from "../types";
import { useAppNavigation } from "../useAppNavigation";
import { ongoingSaves, useSaveResults } from "../useSaveResults";
import { PreviousSearch } from "./PreviousSearch";

export function PreviousSearchesScreen() {
  const navigation = useAppNavigation();
  const reportInteraction = useReportInteraction();
  const { bottom } = useSafeAreaInsets();
  const { searches, isSaving, remove } = usePreviousSearches();

  function open({ imageUrl, maskUrl, searchQueries }: SavedSearch) {
    reportInteraction({ interactionType: "previous_search_opened" });
    navigation.navigate("ResultsScreen", { imageUri: imageUrl, maskUrl, searchQueries });
  }
  return (
    <View style={styles.page}>
      <Header iconColor="text-fixed-dark">
        <Text accessibilityRole="header" variant="sectionTitle" numberOfLines={1} style={styles.title}>
          Previous searches
        </Text>
      </Header>
      {searches?.length ? (
        <FlatList
          // The place of the search that is still being saved.
          ListHeaderComponent={
            isSaving ? (
              <View style={styles.saving}>
                <Spinner />
              </View>
            ) : undefined
          }
          data={searches}
          keyExtractor={({ imageUrl }) => imageUrl}
          contentContainerStyle={{ paddingTop: 12, paddingBottom: 16 + bottom }}
          renderItem={({ item }) => (
            <PreviousSearch
              {...item}
              timestamp={formatTimestamp(item.timestamp)}
              onPress={() => open(item)}
              onDelete={() => void remove(item)}
            />
          )}
        />
      ) : (
        <View style={styles.middle}>
          {searches && !isSaving ? (
            <>
              <Text textAlign="center">The photos that you search with are kept here.</Text>
              <Button text="Search with a photo" onPress={() => navigation.popTo("HomeScreen")} />
            </>
          ) : (
            <Spinner size="large" />
          )}
        </View>
      )}
    </View>
  );
}

function usePreviousSearches() {
  const { getAllResults, deleteResult } = useSaveResults();
  const { showErrorToast } = useErrorToast();
  const [searches, setSearches] = useState<SavedSearch[]>();
  const [isSaving, setSaving] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit to the screen is a new one.
  useEffect(() => void load(), []);

  async function load() {
    const saves = ongoingSaves();
    setSaving(!!saves);
    setSearches(await getAllResults());
    if (!saves) return;
    await saves;
    setSearches(await getAllResults());
    setSaving(false);
  }

  async function remove(search: SavedSearch) {
    if (await deleteResult(search.imageUrl)) {
      setSearches((before) => before?.filter(({ imageUrl }) => imageUrl !== search.imageUrl));
    } else {
      void showErrorToast({ message: "The search could not be deleted. Please try again." });
    }
  }
  return { searches, isSaving, remove };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#FFFFFF" },
  title: { flex: 1, color: "#000000" },
  // As high as a row.
  saving: { height: 92, alignItems: "center", justifyContent: "center" },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 32 },
});
