/*
 * Asks for the reviews of the chosen products when it opens, shows a waiting screen meanwhile, and
 * then gives its place to the roulette. A failure shows a notice instead, from which another
 * attempt can start. Attempts are numbered, and the number drives both the effect and the choice
 * of what is drawn.
 */
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect, useState } from "react";
import { Notice } from "../Notice";
import { useStore } from "../roulette/useStore";
import type { Routes } from "../types";
import { useFavoriteProductsContext } from "./FavoriteProductsProvider";
import { ProductRouletteLoadingState } from "./ProductRouletteLoadingState";

type Props = NativeStackScreenProps<Routes, "Generating">;

/** Stays until the reviews can be heard. */
export function GeneratingScreen({ navigation, route }: Props) {
  const selectedProducts = route.params?.selectedProducts;
  const { generateAudioForProducts } = useFavoriteProductsContext();
  const [attempt, setAttempt] = useState(1);
  // The last attempt that failed. 0 matches none, as attempts count from 1. When attempt 1 fails
  // both are 1 and the notice shows; trying again makes it 2 against 1, so the waiting screen is
  // back at once.
  const [failedAttempt, setFailedAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks once.
  useEffect(() => {
    if (!selectedProducts) {
      if (navigation.canGoBack()) navigation.goBack();
      else navigation.replace("Home");
      return;
    }
    // Cleared by the effect's cleanup, so that an answer after unmounting neither navigates nor
    // sets state.
    let isOpen = true;
    generateAudioForProducts(selectedProducts).then(
      (reviewed) => {
        // Who has gone elsewhere keeps the page that they are on.
        if (isOpen && navigation.isFocused()) {
          // Replaces this screen, so that going back from the cards doesn't lead to the waiting
          // screen and start it all again.
          navigation.replace("ProductRoulette", { selectedProducts: reviewed });
        }
      },
      (error) => {
        console.log("Error generating audio:", error);
        if (isOpen) setFailedAttempt(attempt);
      },
    );
    return () => {
      isOpen = false;
    };
  }, [attempt]);

  if (failedAttempt === attempt) {
    return (
      <Notice
        title="Your podcast isn't ready"
        message="Something went wrong while we made it."
        onTryAgain={() => setAttempt(attempt + 1)}
        onGoBack={navigation.canGoBack() ? navigation.goBack : undefined}
      />
    );
  }
  return (
    <>
      {selectedProducts?.map(({ productId, rezeId }) => (
        <StorePreloader key={productId} rezeId={rezeId} />
      ))}
      <ProductRouletteLoadingState customText="Generating your podcast..." />
    </>
  );
}

/** The cards show stores' logos at once. */
function StorePreloader({ rezeId }: { rezeId: string }) {
  // A component for each store, because hooks can't be called in a loop whose length may vary.
  useStore(rezeId);
  return null;
}
