import { Box, ImageBox, Spinner, Text } from "@app/minis-legacy-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { useAppContext } from "../AppContextProvider";
import { HeaderRestart } from "../headers/HeaderRestart";
import { useErrorSheet } from "../sheets/useErrorSheet";
import type { Routes } from "../types";
import { useStoreDomain } from "../useProduct";
import { generate } from "./generate";

/** In milliseconds. */
const PATIENCE = 120_000;

/** Has the picture made. Who goes back gives it up. */
export function LoadingScreen({ navigation, route }: NativeStackScreenProps<Routes, "Loading">) {
  const { faceImageUrl, face } = route.params;
  const { selectedImageAndId } = useAppContext();
  const corvaneDomain = useStoreDomain();
  const showError = useErrorSheet();

  // biome-ignore lint/correctness/useExhaustiveDependencies: one picture for each visit.
  useEffect(() => {
    let isOpen = true;
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), PATIENCE);
    generate(face, { corvaneDomain, corvaneId: selectedImageAndId.id }, controller.signal).then(
      (resultImageUrl) => {
        if (isOpen) navigation.replace("Result", { resultImageUrl });
      },
      (error) => {
        if (!isOpen) return;
        console.warn("The product could not be tried on:", error);
        showError();
      },
    );
    return () => {
      isOpen = false;
      clearTimeout(timer);
      controller.abort();
    };
  }, []);

  return (
    <Box flex={1} padding="gutter" gap="m">
      <HeaderRestart disableStartOver />
      <Box flex={1} alignItems="center" justifyContent="center" gap="m">
        <ImageBox source={{ uri: faceImageUrl }} width={180} height={180} borderRadius="max" />
        <Spinner size="large" />
        <Box accessibilityLiveRegion="polite" gap="xxs">
          <Text variant="subtitle" textAlign="center">
            Trying it on
          </Text>
          <Text variant="bodySmall" color="foregrounds-subdued" textAlign="center">
            This can take a minute.
          </Text>
        </Box>
      </Box>
    </Box>
  );
}
