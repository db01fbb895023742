/*
 * Shows whether a store is followed and hands each accepted press to the parent, which owns that
 * state. CardTouchable drops presses while the card stack is not at rest.
 */
import { Text } from "@app/minis-sdk";
import { StyleSheet } from "react-native";
import { CardTouchable } from "./CardTouchable";

interface Props {
  /** On the card in front: the others have buttons without a label. */
  isActive: boolean;
  isFollowing: boolean;
  onPress: () => void;
}

export function FollowButton({ isActive, isFollowing, onPress }: Props) {
  // Screen readers get this on each card, even where the visible text is empty. It changes only
  // when the parent passes a new isFollowing, not by the press itself.
  const label = isFollowing ? "Following" : "Follow";
  return (
    <CardTouchable
      accessibilityLabel={label}
      hitSlop={8}
      onPress={onPress}
      style={[styles.button, isFollowing && styles.following]}
    >
      <Text
        fontSize={14}
        lineHeight={18}
        fontWeight="600"
        numberOfLines={1}
        maxFontSizeMultiplier={1.5}
        style={styles.label}
      >
        {isActive ? label : ""}
      </Text>
    </CardTouchable>
  );
}

const styles = StyleSheet.create({
  button: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: "rgba(0, 0, 0, 0.1)",
  },
  following: { backgroundColor: "rgba(0, 0, 0, 0.2)" },
  label: { color: "#000000", opacity: 0.7 },
});
