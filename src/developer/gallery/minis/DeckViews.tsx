import { Box, Button, Deck, getCardsForLayers, getLayersForCards, Text, useDeckCamera } from "@app/minis-sdk";
import { useState } from "react";
import { useSharedValue } from "react-native-reanimated";
import { GalleryRow, GallerySection } from "./GallerySection";

const cardSize = { width: 160, height: 220 };
const layers = [0, -500, -1000].map((z) => ({ zMin: z - 250, zMax: z + 249, z }));
const card = (id: string, x: number, y: number, z: number, color: string) => ({ id, x, y, z, color });
const cards = getCardsForLayers(
  [
    card("A", 0, 0, -480, "#6546E3"),
    card("B", 260, -60, -520, "#E3B446"),
    card("C", -320, 120, -990, "#46B4E3"),
    card("D", 420, 260, -1100, "#E34680"),
    card("E", 60, 340, -30, "#46E3A0"),
  ],
  layers,
);
const deck = getLayersForCards(cards, layers);
const [a, b, c, d, e] = cards as [Card, Card, Card, Card, Card];
type Card = (typeof cards)[number];

/** A camera that flies through a deck of cards until somebody stops it. */
export function DeckViews() {
  const isAsked = useSharedValue(false);
  const [state, setState] = useState("At rest");
  const { camera, start } = useDeckCamera({
    stops: [{ card: b }, { card: c }, { card: d, isCheckpoint: true }],
    home: a,
    end: e,
    cardSize,
    distanceToCard: 150,
    overshoot: 0.01,
    spring: { mass: 1, damping: 40, stiffness: 200, overshootClamping: true },
    canFinish: () => {
      "worklet";
      return isAsked.value;
    },
    onComplete: () => setState("Arrived"),
  });
  return (
    <Box backgroundColor="bg-fill" padding="screen-margin">
      <GallerySection name="a deck of cards">
        <Box height={360} borderRadius="radius-16" overflow="hidden" backgroundColor="bg-fill-tertiary">
          <Deck
            layers={deck}
            camera={camera}
            perspective={600}
            renderCard={({ id, color }) => (
              <Box
                {...cardSize}
                borderRadius="radius-16"
                padding="space-16"
                style={{ backgroundColor: color }}
              >
                <Text variant="headerBold" color="text-fixed-light">
                  {id}
                </Text>
              </Box>
            )}
          />
        </Box>
        <GalleryRow>
          <Button
            variant="secondary"
            text="Fly"
            onPress={() => {
              start();
              setState("Flying");
            }}
          />
          <Button
            variant="secondary"
            text="Come to rest"
            onPress={() => {
              isAsked.value = true;
            }}
          />
          <Text variant="bodySmall">{state}</Text>
        </GalleryRow>
      </GallerySection>
    </Box>
  );
}
