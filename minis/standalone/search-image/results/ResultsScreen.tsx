import { useErrorToast, useMinisDimensions, useReportInteraction } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { colorOf } from "../analysis/colorOf";
import { MaskedImageSkia } from "../analysis/MaskedImageSkia";
import { Header } from "../Header";
import { looks } from "../look";
import type { Routes } from "../types";
import { useSaveResults } from "../useSaveResults";
import { FoundProducts } from "./FoundProducts";
import { POSITIONS, ProductDrawer } from "./ProductDrawer";

const MARGIN = 20;

/** The object, cut out of the photo, above the products that look like it. */
export function ResultsScreen({ route }: NativeStackScreenProps<Routes, "ResultsScreen">) {
  const { imageUri, maskUrl, searchQueries } = route.params;
  const [attempt, setAttempt] = useState(1);
  const saveOnce = useSaving(route.params);
  const drawerHeight = useSharedValue<number>(POSITIONS.HALF_EXPANDED);
  return (
    <View style={looks.page}>
      <Header />
      <CutOut imageUri={imageUri} maskUrl={maskUrl} drawerHeight={drawerHeight} />
      <ProductDrawer height={drawerHeight}>
        <FoundProducts
          // Queries are searched for once: another try needs searches of its own.
          key={attempt}
          queries={searchQueries}
          onFound={saveOnce}
          onTryAgain={() => setAttempt(attempt + 1)}
        />
      </ProductDrawer>
    </View>
  );
}

/** A new search is kept as soon as it is known what it has found. */
function useSaving({ photo, searchQueries, maskUrl }: Routes["ResultsScreen"]) {
  const { saveResult } = useSaveResults();
  const { showErrorToast } = useErrorToast();
  const reportInteraction = useReportInteraction();
  const isSaved = useRef(!photo);
  return async (resultsCount: number) => {
    if (isSaved.current || !photo) return;
    isSaved.current = true;
    reportInteraction({ interactionType: "image_search_results", interactionValue: String(resultsCount) });
    const color = await colorOf(photo.path);
    const record = { textOutput: searchQueries.join("\n"), maskUrl, resultsCount, color };
    await saveResult(photo, record).catch(() =>
      showErrorToast({ message: "This search couldn’t be kept for later." }),
    );
  };
}

interface CutOutProps {
  imageUri: string;
  maskUrl: string;
  drawerHeight: { get: () => number };
}

/** As large as the drawer leaves room for. */
function CutOut({ imageUri, maskUrl, drawerHeight }: CutOutProps) {
  const { width, height } = useMinisDimensions();
  const full = width - 2 * MARGIN;
  const style = useAnimatedStyle(() => {
    const room = Math.max(0, 0.9 * height - drawerHeight.get() - MARGIN);
    // Scaling is cheap, where a new size would have the photo drawn again for each frame.
    return {
      opacity: interpolate(room, [40, 90], [0, 1], "clamp"),
      transform: [{ translateY: (room - full) / 2 }, { scale: Math.min(room, full) / full }],
    };
  });
  return (
    <Animated.View pointerEvents="none" style={[styles.cutOut, { width: full, height: full }, style]}>
      <MaskedImageSkia imageUri={imageUri} maskUri={maskUrl} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cutOut: { position: "absolute", top: "5%", alignSelf: "center" },
});
