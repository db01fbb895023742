import { Box, Button, Spinner, Text } from "@app/minis-sdk";
import { memo, type ReactNode, useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { TrimmedOutfitImage } from "../cutout/TrimmedOutfitImage";
import type { Outfit } from "../types";

/** Of the card's height. */
const FRAME_HEIGHT = 0.95;

interface Size {
  width: number;
  height: number;
}

interface Props extends Size {
  outfit: Outfit;
  onImageLoad?: () => void;
}

export const OutfitCard = memo(({ outfit: { imageUrl }, width, height, onImageLoad }: Props) => {
  const [progress, setProgress] = useState<"loading" | "loaded" | "failed">("loading");
  const finish = useCallback(() => {
    setProgress("loaded");
    onImageLoad?.();
  }, [onImageLoad]);

  if (!imageUrl) {
    return (
      <EmptyCard width={width} height={height}>
        <Text variant="bodySmall" color="text-tertiary">
          No outfit
        </Text>
      </EmptyCard>
    );
  }
  if (progress === "failed") {
    return (
      <EmptyCard width={width} height={height}>
        <Text variant="bodySmall" textAlign="center">
          This outfit didn't load.
        </Text>
        <Button text="Try again" onPress={() => setProgress("loading")} />
      </EmptyCard>
    );
  }
  return (
    <Box height={height} justifyContent="center">
      {progress === "loading" && (
        <View style={styles.waiting}>
          <Spinner />
        </View>
      )}
      <Box borderRadius="l" overflow="hidden">
        <TrimmedOutfitImage
          uri={imageUrl}
          onLoad={finish}
          onError={() => setProgress("failed")}
          width={width}
          height={height * FRAME_HEIGHT}
        />
      </Box>
    </Box>
  );
});

const EmptyCard = ({ children, ...size }: Size & { children: ReactNode }) => (
  <Box
    {...size}
    alignItems="center"
    justifyContent="center"
    gap="space-12"
    padding="space-12"
    borderRadius="l"
    backgroundColor="bg-fill-secondary"
  >
    {children}
  </Box>
);

const styles = StyleSheet.create({
  waiting: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
