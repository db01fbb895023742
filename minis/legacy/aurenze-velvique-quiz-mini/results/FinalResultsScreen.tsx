/*
 * Shows the products that belong to the third answer, with a back button floating above them. The
 * store's stock comes from `useStoreAssets` and may still be empty at first, which the carousel
 * accepts. Without a third answer just the black screen and the back button stand.
 */
import { useSafeAreaInsets } from "@app/minis-legacy-sdk";
import { StatusBar, StyleSheet, View } from "react-native";
import { useAppState } from "../AppStateProvider";
import { BackButton } from "../BackButton";
import { AnswerToProductMapping, ValidProductGroup } from "../questions/content";
import { ProductCarousel } from "./ProductCarousel";
import { useStoreAssets } from "./useStoreAssets";

export function FinalResultsScreen() {
  const { top } = useSafeAreaInsets();
  // Responses are keyed by question number, so 3 is the third question and not an index.
  const answer = useAppState().userResponses[3];
  const { data: productsByIds } = useStoreAssets();
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      {answer && (
        <ProductCarousel
          productsByIds={productsByIds}
          data={ValidProductGroup[AnswerToProductMapping[answer.id]]}
        />
      )}
      <View style={[styles.back, { top: top + 8 }]}>
        <BackButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000" },
  back: { position: "absolute", left: "5%" },
});
