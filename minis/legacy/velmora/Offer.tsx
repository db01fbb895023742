/*
 * Loads the offer and decides between its content, a spinner and a retry notice. Two hooks fetch
 * the data, and the root store's `loading` tells when it is there. The parts of the content take
 * no props: they read the store, so `Offer` must be rendered inside `StoreProvider`. An error in
 * the store is passed on to the app's own error screen.
 */
import { Box, Button, SafeAreaView, Spinner, Text, useTheme, useTovoActions } from "@app/minis-legacy-sdk";
import { useEffect } from "react";
import { ScrollView } from "react-native";
import { ButtonCTA } from "./buying/ButtonCTA";
import { Quantity } from "./buying/Quantity";
import { VariantSelector } from "./buying/VariantSelector";
import { Description } from "./Description";
import { DescriptionFull } from "./DescriptionFull";
import { Price } from "./Price";
import { ProductImage } from "./ProductImage";
import { ProductTitle } from "./ProductTitle";
import { RezeName } from "./RezeName";
import { useRezeData } from "./service/useRezeData";
import { useVelmoraData } from "./service/useVelmoraData";
import { errors } from "./store/constants";
import { useRootStore, useStore } from "./store/StoreProvider";
import { Timer } from "./Timer";

/** One more product for the order that was just placed. */
export function Offer() {
  const { colors } = useTheme();
  // Each hook gives a function only when there is something to retry. Both are called on every
  // render, in the same order, and the filter comes after.
  const retries = [useRezeData(), useVelmoraData()].filter((retry) => retry !== undefined);
  const { loading } = useRootStore();
  // Stands before the choice of what to render, so an error is told even while the offer is still
  // loading.
  useErrorScreen();
  // Repeats whichever requests are open to a retry, one or both, with a single press.
  const retryAll = () => {
    for (const retry of retries) retry();
  };

  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: colors["backgrounds-regular"] }}>
      {!loading ? (
        <Content />
      ) : retries.length > 0 ? (
        <NoAnswer onRetry={retryAll} />
      ) : (
        <Box flex={1} alignItems="center" justifyContent="center">
          <Spinner size="large" />
        </Box>
      )}
    </SafeAreaView>
  );
}

/** The app shows it in place of the mini. */
function useErrorScreen() {
  const { state, product, settings } = useStore();
  const { showErrorScreen } = useTovoActions();
  // The message depends on the title and the translations, either of which may still be missing
  // when the error occurs.
  const message = errors.default(product.rezeProduct?.title ?? undefined, settings.translations);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the action is another one with each render.
  useEffect(() => {
    // With the message among the dependencies, the screen is shown again once a better text is
    // available, but not on renders that change neither.
    if (state.error) void showErrorScreen({ message });
  }, [state.error, message]);
}

const NoAnswer = ({ onRetry }: { onRetry: () => void }) => (
  <Box flex={1} alignItems="center" justifyContent="center" gap="s" padding="gutter">
    <Text textAlign="center">The offer didn’t load. Check your connection.</Text>
    <Button text="Try again" onPress={onRetry} />
  </Box>
);

/**
 * Mounted only after loading, which the countdown in `Timer` relies on: it reads its starting
 * value once. The sheet stands outside the scroll view, so it doesn't scroll with the content.
 */
const Content = () => (
  <>
    <ScrollView>
      <Timer />
      <ProductImage />
      <Box paddingHorizontal="gutter" gap="xs" paddingVertical="s">
        <RezeName />
        <ProductTitle />
        <Price />
      </Box>
      <VariantSelector />
      <Box paddingHorizontal="gutter" gap="m" paddingBottom="l">
        <Quantity />
        <ButtonCTA />
        <Description />
      </Box>
    </ScrollView>
    <DescriptionFull />
  </>
);
