import { colord } from "colord";
import type { AnimationObject } from "lottie-react-native";
import type { StyleProp, ViewStyle } from "react-native";

/** A Lottie file's content. */
export type VectorSource = AnimationObject;

export interface VectorAnimationProps {
  source: VectorSource;
  /** Takes the place of every colour in it. */
  color?: string;
  loop?: boolean;
  /** Called when it has played to its end, unless it loops. */
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A copy with all fills and strokes in one colour: the players' own colour filters differ or are missing. */
export function tinted(source: VectorSource, color: string | undefined): VectorSource {
  const { r, g, b } = colord(color ?? "").toRgb();
  const ink = { a: 0, k: [r / 255, g / 255, b / 255, 1] };
  return JSON.parse(JSON.stringify(source), (_, part) =>
    color && (part?.ty === "fl" || part?.ty === "st") ? { ...part, c: ink } : part,
  );
}
