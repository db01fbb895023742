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
import { useState } from "react";
import { Platform, SectionList, StyleSheet, View } from "react-native";
import { useOutfitContext } from "../canvas/OutfitProvider";
import { useAppNavigation } from "../useAppNavigation";
import { usePickerContext } from "./PickerProvider";
import { type PickedProduct, ProductRow } from "./ProductRow";
import { SearchField } from "./SearchField";
import { usePickerList } from "./usePickerList";

/** Finds a product for the board. */
export function PickerScreen() {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  // On iPhones the sheet begins below the status bar.
  const inset = Platform.OS === "ios" ? 0 : top;
  const { addProductToCanvas } = useOutfitContext();
  const { showErrorToast } = useTovoActions();
  const { searchQuery, handleSearch } = usePickerContext();
  const { sections, isSearch, refetch, ...list } = usePickerList();
  const last = sections.at(-1);

  /** What the end of the list, or a press there, has asked for, and of which search. */
  const [request, setRequest] = useState({ query: "", state: "done" });
  const state = request.query === searchQuery ? request.state : "done";
  const ask = (fetch: () => Promise<unknown>) => {
    const asked = { query: searchQuery, state: "running" };
    const end = (outcome: string) =>
      setRequest((newest) => (newest === asked ? { ...asked, state: outcome } : newest));
    setRequest(asked);
    fetch().then(
      () => end("done"),
      () => end("failed"),
    );
  };

  const choose = ({ id, rezeId, imageUrl, title }: PickedProduct) => {
    void addProductToCanvas({ id, rezeId, imageUrl, title });
    navigation.goBack();
  };
  return (
    <KeyboardAvoidingView style={[styles.page, { paddingTop: inset }]}>
      {/* It ends above the keyboard, and so does what lies over it. */}
      <View style={styles.products}>
        <SectionList
          // One that was empty doesn't tell that its first products end on the screen.
          key={sections.length && "filled"}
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
            list.isLoading || state === "running" ? (
              <View style={styles.notice}>
                <Spinner />
              </View>
            ) : list.hasFailed || state === "failed" ? (
              <TryAgain
                text="Some products didn’t load."
                onPress={() => ask(last && !list.hasFailed ? last.loadMore : refetch)}
              />
            ) : sections.length ? undefined : (
              <Text variant="bodyLarge" textAlign="center" style={[styles.notice, styles.black]}>
                {isSearch ? "No products found" : "Search for something to put on your board"}
              </Text>
            )
          }
          ListFooterComponentStyle={!sections.length && styles.belowClose}
          stickySectionHeadersEnabled={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          // After a failure it waits for a press.
          onEndReached={() => last?.hasNextPage && state !== "failed" && ask(last.loadMore)}
          contentContainerStyle={styles.content}
        />
        <Touchable accessibilityLabel="Close" onPress={navigation.goBack} style={styles.close}>
          <iconsMap.close width={20} height={20} color="#000000" />
        </Touchable>
        <SearchField text={searchQuery} onChangeText={handleSearch} />
      </View>
    </KeyboardAvoidingView>
  );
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
  belowClose: { paddingTop: 60 },
  title: { color: "#000000", paddingHorizontal: 12, paddingTop: 24, paddingBottom: 12 },
  black: { color: "#000000" },
  more: { alignItems: "center", padding: 12 },
  notice: { alignItems: "center", padding: 24 },
  content: { paddingBottom: Platform.OS === "ios" ? 90 : 60 },
});
