import {
  Button,
  showAlert,
  useMinisDimensions,
  useReportInteraction,
  useSafeAreaInsets,
  useShare,
} from "@app/minis-sdk";
import { useCallback, useRef, useState } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { skinTypeTag } from "../analysis/skinTypeTag";
import { MAX_SAVED, useSavedAnalyses } from "../analysis/useSavedAnalyses";
import { colors, looks, MAX_WIDTH } from "../look";
import { IngredientCard } from "../products/IngredientCard";
import { extractTopIngredients, processIngredientData } from "../products/ingredients";
import type { FoundProduct } from "../products/useFoundProducts";
import { ScreenHeader, useHeaderHeight } from "../ScreenHeader";
import type { SavedProducts, SkinAnalysisResult } from "../types";
import { useAppNavigation } from "../useAppNavigation";
import { DisclaimerBox } from "./DisclaimerBox";
import { ProfileCard } from "./ProfileCard";
import { RoutineCard } from "./RoutineCard";
import { SkinConcernsCard } from "./SkinConcernsCard";

interface Props {
  result: SkinAnalysisResult;
  imageUri: string;
  /** Shows a saved analysis, below a header of its own. */
  isFromHistory?: boolean;
  savedProducts?: SavedProducts[];
}

export function AnalysisResultScreen({ result, imageUri, isFromHistory = false, savedProducts }: Props) {
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();
  const { reach, isScrolled, onScroll } = useReach();
  const { gathered, handleProductsLoaded } = useGatheredProducts(isFromHistory);
  const { isSaved, handleSave } = useSave({ result, imageUri, gathered });
  const handleShare = useShareResult({ result, imageUri });
  const { skinConcerns, skinRoutine } = result;
  return (
    <View style={isFromHistory ? styles.inHistory : looks.page}>
      <ScrollView
        onScroll={onScroll}
        scrollEventThrottle={64}
        contentContainerStyle={[styles.content, { paddingTop: isFromHistory ? 8 : headerHeight }]}
      >
        <ProfileCard result={result} imageUri={imageUri} />
        <SkinConcernsCard concerns={skinConcerns} />
        <RoutineCard routine={skinRoutine.morning} routineType="morning" sectionTitle="Your Daily Routine" />
        <RoutineCard routine={skinRoutine.evening} routineType="evening" />
        {processIngredientData(result).map((ingredient, index) => (
          <IngredientCard
            key={ingredient.name}
            sectionTitle={index === 0 ? "Recommended Ingredients" : undefined}
            onProductsLoaded={handleProductsLoaded}
            {...{ ingredient, index, reach, savedProducts }}
          />
        ))}
        <DisclaimerBox />
      </ScrollView>
      {!isFromHistory && (
        <View style={styles.header}>
          <ScreenHeader title="Your skin" backgroundColor={isScrolled ? colors.page : undefined} />
        </View>
      )}
      <View style={[styles.actions, { paddingBottom: 12 + bottom }]}>
        {!isFromHistory && (
          <Button
            size="l"
            variant="tertiary"
            text={isSaved ? "Saved" : "Save"}
            disabled={isSaved}
            onPress={() => void handleSave()}
            style={styles.action}
          />
        )}
        <Button
          size="l"
          variant="primary-unbranded"
          text="Share"
          onPress={handleShare}
          style={styles.action}
        />
      </View>
    </View>
  );
}

/** How far down the content is as good as read: the next screen counts, too. */
function useReach() {
  const { height } = useMinisDimensions();
  const [reach, setReach] = useState(2 * height);
  const [isScrolled, setScrolled] = useState(false);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    setScrolled(y > 8);
    // In steps, so that the page isn't drawn anew all the time.
    setReach((before) => (y + 2 * height > before + height / 4 ? y + 2 * height : before));
  };
  return { reach, isScrolled, onScroll };
}

/** What the cards have found, for the history. */
function useGatheredProducts(isFromHistory: boolean) {
  const [gathered, setGathered] = useState<SavedProducts[]>([]);
  const handleProductsLoaded = useCallback(
    (searchKeyword: string, products: FoundProduct[]) => {
      if (isFromHistory) return;
      const entry = { searchKeyword, products };
      setGathered((before) =>
        before.some((each) => each.searchKeyword === searchKeyword)
          ? before.map((each) => (each.searchKeyword === searchKeyword ? entry : each))
          : [...before, entry],
      );
    },
    [isFromHistory],
  );
  return { gathered, handleProductsLoaded };
}

type Shown = Pick<Props, "result" | "imageUri">;

function useSave({ result, imageUri, gathered }: Shown & { gathered: SavedProducts[] }) {
  const reportInteraction = useReportInteraction();
  const { countAnalyses, saveAnalysis } = useSavedAnalyses();
  const [isSaved, setSaved] = useState(false);
  const isSaving = useRef(false);

  async function save() {
    if (await saveAnalysis(imageUri, result, gathered.length ? gathered : undefined)) {
      setSaved(true);
      showAlert({ title: "Analysis Saved", message: "You can view it in your history" });
    } else {
      showAlert({ title: "Save Failed", message: "Could not save analysis" });
    }
  }

  async function handleSave() {
    reportInteraction({
      interactionType: "results_save_tapped",
      interactionValue: skinTypeTag(result.skinType),
    });
    // Each save drops the oldest analysis once there are enough.
    if (isSaved || isSaving.current) return;
    isSaving.current = true;
    // The save itself tells if the storage fails.
    const count = await countAnalyses().catch(() => 0);
    if (count < MAX_SAVED || (await confirmReplacement())) await save();
    isSaving.current = false;
  }
  return { isSaved, handleSave };
}

const confirmReplacement = () =>
  new Promise<boolean>((resolve) =>
    showAlert({
      title: "Maximum Analyses Reached",
      message: "Saving this new analysis will replace your oldest saved analysis.",
      buttons: [
        { text: "Cancel", style: "cancel", onPress: () => resolve(false) },
        { text: "Save Anyway", onPress: () => resolve(true) },
      ],
    }),
  );

function useShareResult({ result, imageUri }: Shown) {
  const navigation = useAppNavigation();
  const reportInteraction = useReportInteraction();
  const { share } = useShare();
  return () => {
    const { skinType, generalDescription, skinConcerns, skincareTips, productRecommendations } = result;
    reportInteraction({ interactionType: "results_share_tapped", interactionValue: skinTypeTag(skinType) });
    try {
      navigation.navigate("Share.Card", {
        imageUri,
        skinType,
        generalDescription,
        skinConcerns,
        skincareTips,
        productRecommendations,
      });
    } catch {
      const products = extractTopIngredients(productRecommendations).join(", ");
      const message = `I just found my perfect skincare routine! My skin type is ${skinType} and my suggested products include ${products}. Check out the Glimmet Tovo Mini app!`;
      // Who doesn't share after all needs no telling.
      share({ message, title: "My Glimmet Results" }).catch(() => undefined);
    }
  };
}

const styles = StyleSheet.create({
  inHistory: { flex: 1 },
  content: { gap: 12, paddingBottom: 24, width: "100%", maxWidth: MAX_WIDTH, alignSelf: "center" },
  header: { position: "absolute", top: 0, left: 0, right: 0 },
  actions: {
    flexDirection: "row",
    justifyContent: "center",
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: "#FFFFFF",
  },
  action: { flex: 1, maxWidth: MAX_WIDTH / 2, borderRadius: 100 },
});
