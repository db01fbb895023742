import type { SharedValue } from "react-native-reanimated";

interface Props {
  /** Shrinks the pictures while the user registers. */
  dropMediaShrinkValue: SharedValue<number>;
}

// TODO(product): the steps that lead into a drop.
export const ProductDetailsDropSection = (_: Props) => null;
