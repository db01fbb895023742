/*
 * Keeps the index of the card in front and draws the stack, the background and the button back to
 * the selection around it. A move in CardStack comes back as a step, is reported, and changes the
 * index, from which the colours and the active card follow. The button pops back to a
 * ProductSelection screen that is already open, so no second one is stacked on top.
 */
import { Text, Touchable, useReportInteraction } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { ProductRouletteBackground } from "../player/ProductRouletteBackground";
import { useDynamicBackground } from "../player/useDynamicBackground";
import type { Routes } from "../types";
import { CardStack } from "./CardStack";
import { ProductPodcastCard } from "./ProductPodcastCard";
import { ProductRouletteEmptyState } from "./ProductRouletteEmptyState";

type Props = NativeStackScreenProps<Routes, "ProductRoulette">;

/** The reviewed products, one at a time. */
export function ProductRoulette({ navigation, route }: Props) {
  // Without params the list is empty, which leads to the empty state below.
  const products = route.params?.selectedProducts ?? [];
  const reportInteraction = useReportInteraction();
  const [index, setIndex] = useState(0);
  // Gives undefined beyond either end: for card 0 the previous index is -1, and for the last card
  // the next one equals the length.
  const imageOf = (card: number) => products[card]?.productImage;
  const colors = useDynamicBackground({
    current: imageOf(index),
    previous: imageOf(index - 1),
    next: imageOf(index + 1),
  });
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!products.length) return <ProductRouletteEmptyState />;

  // A step of 1 from card 0 is reported as "next" and shows card 1; -1 is reported as "previous".
  function move(step: 1 | -1) {
    reportInteraction({ interactionType: "swipe_gesture", interactionValue: step > 0 ? "next" : "previous" });
    setIndex(index + step);
  }
  return (
    <ProductRouletteBackground backgroundColor={colors.dynamicColor}>
      <CardStack
        count={products.length}
        index={index}
        onMove={move}
        renderCard={(card) => {
          // An index without a product gives undefined, and so an empty place.
          const product = products[card];
          return product && <ProductPodcastCard product={product} index={card} isActive={card === index} />;
        }}
      />
      <Touchable
        onPress={() => navigation.navigate("ProductSelection", undefined, { pop: true })}
        style={styles.choose}
      >
        <Text fontSize={16} lineHeight={22} fontWeight="600" textAlign="center" style={styles.label}>
          Choose favorites
        </Text>
      </Touchable>
    </ProductRouletteBackground>
  );
}

const styles = StyleSheet.create({
  choose: {
    marginBottom: 20,
    paddingVertical: 12,
    paddingHorizontal: 24,
    borderRadius: 24,
    backgroundColor: "#FFFFFF",
  },
  label: { color: "#333333" },
});
