import type { LayoutChangeEvent } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { Decoration } from "./decorations";

interface Props {
  decorationData: Decoration;
  handleLayoutChange: (event: LayoutChangeEvent) => void;
  alignTo: "top" | "bottom";
  testID?: string;
}

/** A decoration across an edge of the card. */
export function DecorationContainer({ decorationData, handleLayoutChange, alignTo, testID }: Props) {
  const { source, height, bottom = 0, zIndex } = decorationData;
  return (
    <Box
      position="absolute"
      left={0}
      right={0}
      {...(alignTo === "top" ? { top: 0 } : { bottom })}
      height={height}
      zIndex={zIndex}
      pointerEvents="none"
      onLayout={handleLayoutChange}
      testID={testID}
    >
      <FastImageBox
        source={source}
        resizeMode="contain"
        width="100%"
        height="100%"
        useCachedPreview={false}
        disableLargeImageWarning
        disableSmallImageWarning
      />
    </Box>
  );
}
