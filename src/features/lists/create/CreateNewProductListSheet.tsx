import { useEffect } from "react";
import { Platform } from "react-native";
import {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { INCOMING_EASING } from "@/core/theme/motion";
import { ListPicture } from "./ListPicture";
import { type NamedList, ProductListNameSheet } from "./ProductListNameSheet";

const PHASE = { duration: 300, easing: INCOMING_EASING };
/** How large the picture lies there in the end, of its full size. */
const FINAL_SCALE = 0.75;
const IMAGE_SIZE = (Platform.OS === "android" ? 110 : 120) / FINAL_SCALE;

interface Props {
  initial: NamedList;
  onSave: (list: NamedList) => Promise<boolean>;
  /** Of the product that the list begins with. */
  imageUrl?: string;
}

/** A new list's name. First comes the picture of what goes into it, and then the form. */
export function CreateNewProductListSheet({ initial, onSave, imageUrl }: Props) {
  const progress = useSharedValue(imageUrl ? 0 : 1);
  useEffect(() => {
    progress.set(withSequence(withTiming(1, PHASE), withTiming(2, PHASE)));
  }, [progress]);
  const formProgress = useDerivedValue(() => interpolate(progress.get(), [1, 2], [0, 1], "clamp"));
  return (
    <ProductListNameSheet initial={initial} onSave={onSave} progress={formProgress}>
      {imageUrl && <AnimatedProductListImage imageUrl={imageUrl} animationProgress={progress} />}
    </ProductListNameSheet>
  );
}

interface ImageProps {
  imageUrl: string;
  animationProgress: SharedValue<number>;
}

function AnimatedProductListImage({ imageUrl, animationProgress }: ImageProps) {
  const style = useAnimatedStyle(() => ({
    transform: [
      { scale: interpolate(animationProgress.get(), [0, 1], [1.5, FINAL_SCALE], "clamp") },
      { rotate: `${interpolate(animationProgress.get(), [0, 1, 2], [0, 5, 0], "clamp")}deg` },
    ],
  }));
  return <ListPicture url={imageUrl} size={IMAGE_SIZE} style={style} />;
}
