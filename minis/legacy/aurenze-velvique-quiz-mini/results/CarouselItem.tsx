/*
 * Draws one page of the results: a glass card with a heading and a button, and on the first page a
 * way to share the result. The carousel owns `progress` and passes it in, and the card slides
 * sideways with it without a React render. Where the button leads depends on the item's ids and on
 * `isSoldOut`.
 */
import {
  Icon,
  impact,
  share,
  Text,
  Touchable,
  useTextScaleSettings,
  useTovoActions,
} from "@app/minis-legacy-sdk";
import { TOVO } from "@app/minis-platform/partners";
import { StyleSheet, View } from "react-native";
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { ActionButton } from "../ActionButton";
import { AurenzeHeading } from "../AurenzeHeading";
import { productGid, STORE, storeGid } from "../brand";
import { Glass } from "../Glass";
import { manifest } from "../manifest";
import type { CarouselItemData } from "./types";

interface Props {
  item: CarouselItemData;
  /** Of a page. */
  width: number;
  /** How far the pages have moved, in points. */
  progress: SharedValue<number>;
  /**
   * Sends the button to the reze instead of the product and labels it "Reze All".
   */
  isSoldOut: boolean;
}

/** Where each card lies beside its page's middle, by half pages: it comes later than its picture. */
const SHIFTS = [
  [0, 60, 120, 60, 0],
  [-120, -60, 0, 60, 120],
  [-120, -120, -120, -60, 0],
] as const;

/**
 * The shade is the heading's second line: "You are\nVelvique Plum" gives "Velvique Plum". A shared
 * heading therefore needs its line break.
 */
async function shareResult(heading: string) {
  impact("heavy");
  const shade = heading.split("\n")[1]?.trim();
  const message = `${shade} is so my vibe. Take the Aurenze Beauty Velvique Quiz on the Tovo app + find out yours.`;
  try {
    await share({ message, url: `${TOVO.web}/mini/${manifest.handle}` });
  } catch (error) {
    // Caught here because the press doesn't wait for the promise, and a failed share would
    // otherwise be an unhandled rejection.
    console.error("Error sharing:", error);
  }
}

export function CarouselItem({ item, width, progress, isSoldOut }: Props) {
  const { order, question, superText, productId, rezeId } = item;
  const { navigateToProduct, navigateToReze } = useTovoActions();
  // Larger text gets a card at least half the page high instead of a quarter.
  const isLarge = useTextScaleSettings().fontScale > 1.2;
  const motion = useAnimatedStyle(() => {
    // The five stops match the five numbers in a row of `SHIFTS`, and `order` picks the row. On
    // pages 400 wide the middle card is at -60 when the offset is 200, at -30 when it is 300, and
    // at 0 on its own page at 400.
    const halves = [0, width / 2, width, 1.5 * width, 2 * width];
    return { transform: [{ translateX: interpolate(progress.value, halves, SHIFTS[order]) }] };
  });

  // A product in stock comes first. A sold-out one, or a page without a product, falls through to
  // the reze, and with neither id to use the press does nothing.
  function open() {
    if (productId !== undefined && !isSoldOut) void navigateToProduct({ productId: productGid(productId) });
    else if (rezeId !== undefined) void navigateToReze({ rezeId: storeGid(rezeId), rezeName: STORE.name });
  }

  return (
    <View style={styles.page}>
      <Animated.View style={[styles.card, { minHeight: isLarge ? "50%" : "25%" }, motion]}>
        <Glass blurType="light" blurAmount={5} style={styles.glass}>
          {superText && (
            <Text
              variant="captionMedium"
              color="opaque-white"
              textAlign="center"
              marginTop="xxs"
              marginBottom="xs"
            >
              {superText}
            </Text>
          )}
          <AurenzeHeading card question={question} />
          <View style={styles.button}>
            <ActionButton text={order === 2 || isSoldOut ? "Reze All" : "Reze Now"} onPress={open} />
          </View>
          {order === 0 && (
            <Touchable
              accessibilityRole="button"
              onPress={() => void shareResult(question.text)}
              style={styles.share}
            >
              <Icon name="share-ios" size="s" color="opaque-white" />
              <Text variant="bodySmall" color="opaque-white" flexShrink={1}>
                Share your result
              </Text>
            </Touchable>
          )}
        </Glass>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "flex-end" },
  card: { width: "63%", marginBottom: 64 },
  glass: {
    flexGrow: 1,
    justifyContent: "center",
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 24,
  },
  button: { paddingTop: 12, paddingBottom: 4, paddingHorizontal: 16 },
  share: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    minHeight: 44,
    marginTop: 4,
  },
});
