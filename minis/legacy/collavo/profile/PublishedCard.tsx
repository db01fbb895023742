/*
 * Draws a finished board from its items, with its title, a lock if it is private, and a button to
 * share it. The size is worked out from the window, and board and button share one width so that
 * their edges line up.
 */
import { iconsMap, Text, useMinisDimensions } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";
import { CANVAS_ASPECT_RATIO, CANVAS_PREVIEW_SCALE, type CanvasItem, type Transforms } from "../board";
import { Composition } from "../card/Composition";
import { ThemeButton } from "../ThemeButton";

interface Props {
  /**
   * Also the label of the picture: `accessible` makes the composition a single element for screen
   * readers, which would otherwise meet its pieces one by one.
   */
  title: string;
  items: readonly CanvasItem[];
  transforms: Transforms;
  backgroundColor: string;
  isPrivate: boolean;
  onSharePress: () => void;
}

/** A board as it has just left the canvas: the backend may not have its picture yet. */
export function PublishedCard({ title, items, transforms, backgroundColor, isPrivate, onSharePress }: Props) {
  // The full width serves twice, as the base of the preview's size and as the width that
  // `Composition` scales from. The height sets a cap: at 800, the board gets no taller than 400,
  // because width times ratio then comes to 800 * 0.5.
  const { width: canvasWidth, height } = useMinisDimensions();
  // Title, button and panel want their room on small phones.
  const width = Math.min(canvasWidth * CANVAS_PREVIEW_SCALE, (height * 0.5) / CANVAS_ASPECT_RATIO);
  return (
    <View style={styles.column}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={title}
        style={[styles.board, { width, height: width * CANVAS_ASPECT_RATIO, backgroundColor }]}
      >
        <Composition items={items} transforms={transforms} canvasWidth={canvasWidth} width={width} />
      </View>
      <View style={styles.title}>
        {isPrivate && <iconsMap.lock width={20} height={20} color="#ffffff" />}
        <Text
          variant="sectionTitle"
          textAlign="center"
          numberOfLines={2}
          accessibilityRole="header"
          style={styles.white}
        >
          {title}
        </Text>
      </View>
      <ThemeButton label="Share" onPress={onSharePress} width={width} height={48} />
    </View>
  );
}

/**
 * `flexShrink` lets a long title wrap beside the lock instead of running out of the row.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 16, paddingHorizontal: 24 },
  board: { borderRadius: 16, overflow: "hidden" },
  title: { flexDirection: "row", alignItems: "center", gap: 8 },
  white: { color: "#ffffff", flexShrink: 1 },
});
