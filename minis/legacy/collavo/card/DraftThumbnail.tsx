import { Dimensions, StyleSheet, View } from "react-native";
import { CANVAS_ASPECT_RATIO, type CanvasItem, type Transforms } from "../board";
import { Composition } from "./Composition";

/** Two beside each other, with a margin around them and a gap between. */
const WIDTH = (Dimensions.get("window").width - 16 - 4) / 2;

interface Props {
  backgroundColor: string;
  items: readonly Pick<CanvasItem, "id" | "imageUrl">[];
  transforms: Transforms;
  canvasWidth?: number;
}

/** An unfinished board, dimmed: there is no picture of it yet. */
export const DraftThumbnail = ({ backgroundColor, items, transforms, canvasWidth }: Props) => (
  <View style={[styles.thumbnail, { backgroundColor }]}>
    <Composition items={items} transforms={transforms} canvasWidth={canvasWidth} width={WIDTH} />
    <View style={[StyleSheet.absoluteFill, styles.veil]} />
  </View>
);

const styles = StyleSheet.create({
  thumbnail: { width: WIDTH, height: WIDTH * CANVAS_ASPECT_RATIO, borderRadius: 16, overflow: "hidden" },
  veil: { backgroundColor: "rgba(0, 0, 0, 0.4)" },
});
