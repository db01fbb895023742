import { useAccessibleSize } from "@/shared/components/text-scale/textScale";

/** In points. A square button beside the input is as high, and as wide. */
export const MINIMUM_SEARCH_INPUT_HEIGHT = 44;

export const useSearchInputHeight = () =>
  Math.max(MINIMUM_SEARCH_INPUT_HEIGHT, useAccessibleSize(MINIMUM_SEARCH_INPUT_HEIGHT));
