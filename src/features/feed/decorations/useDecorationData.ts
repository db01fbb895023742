import type { CardDecoration } from "@app/schema";
import { useCallback, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { DEPTH, type Decorations, REFERENCE_WIDTH } from "./decorations";

interface Options {
  supportedDecorations: Decorations;
  decorationType: CardDecoration | undefined;
}

/** The decoration in the size for the width that it was laid out with. */
export function useDecorationData({ supportedDecorations, decorationType }: Options) {
  const [width, setWidth] = useState(REFERENCE_WIDTH);
  const handleLayoutChange = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
    [],
  );
  const decoration = decorationType && supportedDecorations[decorationType];
  const decorationData = decoration && {
    ...decoration,
    height: (decoration.height * width) / REFERENCE_WIDTH,
    zIndex: decoration.zIndex ?? DEPTH.MIDDLE,
  };
  return { decorationData, handleLayoutChange };
}
