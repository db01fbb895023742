/*
 * Turns an average rating into five filled or empty stars with the number of reviews behind them.
 * Screen readers get the whole row as one image with one label.
 */
import { Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";

interface Props {
  /** From 0 to 5. */
  rating?: number | null;
  reviewCount?: number | null;
}

const MOST_STARS = 5;

export function StarRating({ rating, reviewCount }: Props) {
  // Null, undefined and 0 draw nothing, and the review count goes with them.
  if (!rating) return null;
  // Whole stars only: 3.5 gives 4 filled and 1 empty, 3.4 gives 3 and 2. Without the cap a rating
  // above 5 could make the number of empty stars negative, and repeat would throw.
  const filled = Math.min(MOST_STARS, Math.round(rating));
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${filled} of ${MOST_STARS} stars${reviewCount ? `, ${reviewCount} reviews` : ""}`}
      style={styles.row}
    >
      <Text fontSize={14} lineHeight={18} maxFontSizeMultiplier={1.5} style={styles.filled}>
        {"★".repeat(filled)}
      </Text>
      <Text fontSize={14} lineHeight={18} maxFontSizeMultiplier={1.5} style={styles.empty}>
        {"☆".repeat(MOST_STARS - filled)}
      </Text>
      {!!reviewCount && (
        <Text fontSize={12} lineHeight={18} maxFontSizeMultiplier={1.5} style={styles.count}>
          {`(${reviewCount})`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", marginVertical: 4 },
  filled: { color: "#000000" },
  empty: { color: "#C0C0C0" },
  count: { marginLeft: 4, color: "#666666" },
});
