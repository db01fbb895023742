import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import type { DeckCard } from "./layers";
import type { DeckCamera } from "./useDeckCamera";

interface Props<Card> {
  /** The nearest first. */
  layers: readonly (readonly Card[])[];
  camera: DeckCamera;
  /** How far before the camera a card has its own size. */
  perspective: number;
  renderCard: (card: Card) => ReactNode;
}

/** Cards that float at several depths, as a camera sees them. It fills its place, and is there to be looked at. */
export const Deck = <Card extends DeckCard>({ layers, camera, perspective, renderCard }: Props<Card>) => (
  <View style={styles.deck} pointerEvents="none" {...hideFromAccessibility(true)}>
    {[...layers].reverse().map(
      (cards) =>
        cards[0] && (
          <Plane key={cards[0].z} z={cards[0].z} {...{ camera, perspective }}>
            {cards.map((card) => (
              <View key={card.id} style={[styles.card, { left: card.x, top: card.y }]}>
                {renderCard(card)}
              </View>
            ))}
          </Plane>
        ),
    )}
  </View>
);

interface PlaneProps extends Pick<Props<unknown>, "camera" | "perspective"> {
  z: number;
  children: ReactNode;
}

function Plane({ z, camera, perspective, children }: PlaneProps) {
  // It stays parallel to the screen, so a shift and a scale are all that there is to perspective.
  const place = useAnimatedStyle(() => {
    const { scale, opacity } = lookOf((z - camera.z.value) / perspective);
    return {
      opacity,
      transform: [{ scale }, { translateX: -camera.x.value }, { translateY: -camera.y.value }],
    };
  });
  return <Animated.View style={[styles.plane, place]}>{children}</Animated.View>;
}

/** So many times its size a plane begins to fade, before it fills the screen. */
const CLOSE = 2.5;
const GONE = 5;

/** A plane's look by its distance, from -∞ far away to 1 where the camera is. Behind that it is gone. */
export function lookOf(depth: number) {
  "worklet";
  const scale = 1 / Math.max(1 - depth, 1 / GONE);
  return { scale, opacity: Math.min(1, (GONE - scale) / (GONE - CLOSE)) };
}

const styles = StyleSheet.create({
  deck: { ...StyleSheet.absoluteFill, overflow: "hidden" },
  // A point in the middle, from which all is scaled.
  plane: { position: "absolute", left: "50%", top: "50%", width: 0, height: 0 },
  card: { position: "absolute" },
});
