import {
  Button,
  iconsMap,
  KeyboardAvoidingView,
  Spinner,
  Text,
  Touchable,
  TryAgain,
  useSafeAreaInsets,
  useTovoActions,
} from "@app/minis-legacy-sdk";
import { useMemo, useState } from "react";
import { Platform, SectionList, StyleSheet, View } from "react-native";
import { useOutfitContext } from "../canvas/OutfitProvider";
import { useAppNavigation } from "../useAppNavigation";
import { usePickerContext } from "./PickerProvider";
import { type PickedProduct, ProductRow, rowsOf } from "./ProductRow";
import { SearchField } from "./SearchField";

/** Finds a product for the board. */
export function PickerScreen() {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  // On iPhones the sheet begins below the status bar.
  const inset = Platform.OS === "ios" ? 0 : top;
  const { addProductToCanvas } = useOutfitContext();
  const { showErrorToast } = useTovoActions();
  const picker = usePickerContext();
  const isSearch = !!picker.searchQuery.trim();
  const sections = usePickerSections(isSearch);
  const last = sections.at(-1);

  /** What the end of the list, or a press there, has asked for, and of which search. */
  const [request, setRequest] = useState({ query: "", state: "done" });
  const state = request.query === picker.searchQuery ? request.state : "done";
  const ask = (fetch: () => Promise<unknown>) => {
    const query = picker.searchQuery;
    setRequest({ query, state: "running" });
    fetch().then(
      () => setRequest({ query, state: "done" }),
      () => setRequest({ query, state: "failed" }),
    );
  };
  const hasFailed = isSearch ? picker.hasSearchFailed : picker.hasFailed;
  const isLoading = state === "running" || (isSearch ? picker.searchLoading : picker.loading);

  const choose = ({ id, rezeId, imageUrl, title }: PickedProduct) => {
    void addProductToCanvas({ id, rezeId, imageUrl, title });
    navigation.goBack();
  };
  return (
    <KeyboardAvoidingView style={[styles.page, { paddingTop: inset }]}>
      {/* It ends above the keyboard, and so does what lies over it. */}
      <View style={styles.products}>
        <SectionList
          sections={sections}
          keyExtractor={([first]) => first?.id ?? ""}
          renderSectionHeader={({ section: { title } }) => (
            <Text variant="sectionTitle" accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          )}
          renderItem={({ item }) => <ProductRow products={item} onPress={choose} />}
          renderSectionFooter={({ section }) =>
            // The last one goes on by itself.
            section.hasNextPage && section !== last ? (
              <View style={styles.more}>
                <Button
                  text="Show more"
                  size="s"
                  variant="tertiary"
                  onPress={() =>
                    section
                      .loadMore()
                      .catch(
                        () => void showErrorToast({ message: "No more products came. Please try again." }),
                      )
                  }
                />
              </View>
            ) : null
          }
          ListFooterComponent={
            isLoading ? (
              <View style={styles.notice}>
                <Spinner />
              </View>
            ) : hasFailed || state === "failed" ? (
              <TryAgain
                text="Some products didn’t load."
                onPress={() =>
                  ask(!hasFailed && last ? last.loadMore : isSearch ? picker.refetchSearch : picker.refetch)
                }
              />
            ) : sections.length ? undefined : (
              <Text variant="bodyLarge" textAlign="center" style={[styles.notice, styles.black]}>
                {isSearch ? "No products found" : "Search for something to put on your board"}
              </Text>
            )
          }
          stickySectionHeadersEnabled={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          // After a failure it waits for a press.
          onEndReached={() => last?.hasNextPage && state === "done" && ask(last.loadMore)}
          contentContainerStyle={styles.content}
        />
        <Touchable accessibilityLabel="Close" onPress={navigation.goBack} style={styles.close}>
          <iconsMap.close width={20} height={20} color="#000000" />
        </Touchable>
        <SearchField text={picker.searchQuery} onChangeText={picker.handleSearch} />
      </View>
    </KeyboardAvoidingView>
  );
}

function usePickerSections(isSearch: boolean) {
  const { favorites, recentlyViewed, searchResults, ...picker } = usePickerContext();
  const data = useMemo(
    () => ({ saved: rowsOf(favorites), recent: rowsOf(recentlyViewed), found: rowsOf(searchResults) }),
    [favorites, recentlyViewed, searchResults],
  );
  const sections = isSearch
    ? [
        {
          title: "Results",
          data: data.found,
          hasNextPage: picker.hasSearchNextPage,
          loadMore: picker.loadMoreSearch,
        },
      ]
    : [
        {
          title: "Saved",
          data: data.saved,
          hasNextPage: picker.hasFavoritesNextPage,
          loadMore: picker.loadMoreFavorites,
        },
        {
          title: "Recently viewed",
          data: data.recent,
          hasNextPage: picker.hasRecentNextPage,
          loadMore: picker.loadMoreRecent,
        },
      ];
  return sections.filter((section) => section.data.length);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#DFDFDF" },
  products: { flex: 1 },
  close: {
    position: "absolute",
    top: 12,
    right: 12,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#00000014",
  },
  title: { color: "#000000", paddingHorizontal: 12, paddingTop: 24, paddingBottom: 12 },
  black: { color: "#000000" },
  more: { alignItems: "center", padding: 12 },
  notice: { alignItems: "center", padding: 24 },
  content: { paddingBottom: Platform.OS === "ios" ? 90 : 60 },
});
