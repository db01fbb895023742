import { Image } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";
import { type CanvasItem, ITEM_WIDTH, type Transforms } from "../board";

interface Props {
  items: readonly Pick<CanvasItem, "id" | "imageUrl">[];
  transforms: Transforms;
  /** Of the canvas that the transforms were made on, in points. Some old drafts don't tell it. */
  canvasWidth?: number;
  /** To draw it in. */
  width: number;
}

/** Of the phone that most boards were made on. */
const USUAL_CANVAS_WIDTH = 390;
const atOrigin = { translateX: 0, translateY: 0, scale: 1, rotation: 0 };

/** What lies on a board, as it lay on its canvas, in any size. */
export function Composition({ items, transforms, canvasWidth = USUAL_CANVAS_WIDTH, width }: Props) {
  const ratio = width / canvasWidth;
  const size = ITEM_WIDTH * ratio;
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      {items.map(({ id, imageUrl }) => {
        const { translateX, translateY, scale, rotation } = transforms[id] ?? atOrigin;
        return (
          <View
            key={id}
            style={[
              styles.item,
              {
                width: size,
                height: size,
                transform: [
                  { translateX: translateX * ratio },
                  { translateY: translateY * ratio },
                  { scale },
                  { rotate: `${rotation}rad` },
                ],
              },
            ]}
          >
            <Image source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ item: { position: "absolute", top: 0, left: 0 }, picture: { flex: 1 } });
