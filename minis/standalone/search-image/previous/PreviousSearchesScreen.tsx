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
import { useSaveResults } from "../useSaveResults";
import { PreviousSearch } from "./PreviousSearch";

export function PreviousSearchesScreen() {
  const navigation = useAppNavigation();
  const reportInteraction = useReportInteraction();
  const { bottom } = useSafeAreaInsets();
  const { searches, remove } = usePreviousSearches();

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
          {searches ? (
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit to the screen is a new one.
  useEffect(() => void getAllResults().then(setSearches), []);

  async function remove(search: SavedSearch) {
    if (await deleteResult(search.imageUrl)) {
      setSearches((before) => before?.filter((each) => each !== search));
    } else {
      void showErrorToast({ message: "The search could not be deleted. Please try again." });
    }
  }
  return { searches, remove };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#FFFFFF" },
  title: { flex: 1, color: "#000000" },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 32 },
});
