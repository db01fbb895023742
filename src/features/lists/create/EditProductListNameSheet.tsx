import { useEffect } from "react";
import { useWindowDimensions } from "react-native";
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { HStack } from "@/shared/components/layout/Stack";
import { Spacing } from "@/shared/components/theme/sizes";
import { ListPicture } from "./ListPicture";
import { type NamedList, ProductListNameSheet } from "./ProductListNameSheet";

const ENTRY = { duration: 400, easing: Easing.inOut(Easing.exp) };
const ENTRY_DELAY = 300;

/** Where a picture ends up, in points and degrees, and how far from there it starts. */
interface Place {
  x?: number;
  y?: number;
  turn?: number;
  from: { x?: number; y: number; turn?: number };
}

const layouts: { readonly [count: number]: { size: number; places: readonly Place[] } } = {
  1: { size: 190, places: [{ from: { y: 20, turn: -8 } }] },
  2: {
    size: 160,
    places: [
      { y: 15, turn: 3, from: { x: -20, y: 40 } },
      { y: -15, turn: -7, from: { x: 20, y: 40 } },
    ],
  },
  3: {
    size: 120,
    places: [
      { y: 4, turn: 3, from: { x: -20, y: 40 } },
      { from: { y: 20, turn: -5 } },
      { y: -4, turn: 8, from: { x: 20, y: 40 } },
    ],
  },
};
const MOST_IMAGES = 3;
const GAP = Spacing["space-24"];
/** What the sheet and its margins take of the screen's width, in points. */
const SIDES = 72;

interface Props {
  initial: NamedList;
  onSave: (list: NamedList) => Promise<boolean>;
  /** Addresses; the first three show. */
  productImages: readonly string[];
}

/** Another name for a list, under some of what it holds. */
export function EditProductListNameSheet({ initial, onSave, productImages }: Props) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withDelay(ENTRY_DELAY, withTiming(1, ENTRY))), [progress]);
  const images = productImages.slice(0, MOST_IMAGES);
  const layout = layouts[images.length];
  const room = useWindowDimensions().width - SIDES - (images.length - 1) * GAP;
  return (
    <ProductListNameSheet isEditing initial={initial} onSave={onSave} progress={progress}>
      {layout && (
        <HStack justifyContent="center" style={{ gap: GAP }} paddingTop="space-24" paddingBottom="space-48">
          {images.map((url, index) => {
            const place = layout.places[index];
            return (
              place && (
                <ListImage
                  key={url}
                  url={url}
                  size={Math.min(layout.size, room / images.length)}
                  place={place}
                  progress={progress}
                />
              )
            );
          })}
        </HStack>
      )}
    </ProductListNameSheet>
  );
}

interface ListImageProps {
  url: string;
  size: number;
  place: Place;
  progress: SharedValue<number>;
}

function ListImage({ url, size, place: { x = 0, y = 0, turn = 0, from }, progress }: ListImageProps) {
  const style = useAnimatedStyle(() => {
    const left = 1 - progress.get();
    return {
      opacity: progress.get(),
      transform: [
        { translateX: x + left * (from.x ?? 0) },
        { translateY: y + left * from.y },
        { rotate: `${turn + left * (from.turn ?? 0)}deg` },
      ],
    };
  });
  return <ListPicture url={url} size={size} style={style} />;
}
