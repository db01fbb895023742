import type { CardDecoration } from "@app/schema";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { middleDecorations } from "./decorations";
import { useDecorationData } from "./useDecorationData";

/** Rises from the upper edge of the cards. */
export function MiddleDecoration({ decorationType }: { decorationType?: CardDecoration }) {
  const { decorationData, handleLayoutChange } = useDecorationData({
    supportedDecorations: middleDecorations,
    decorationType,
  });
  if (!decorationData) return null;
  const { source, height, bottom, zIndex } = decorationData;
  return (
    <Box
      position="absolute"
      top={0}
      left={0}
      right={0}
      zIndex={zIndex}
      pointerEvents="none"
      testID="feed-card-middle-decoration"
    >
      <FastImageBox
        position="absolute"
        left={0}
        right={0}
        bottom={bottom}
        height={height}
        source={source}
        resizeMode="cover"
        useCachedPreview={false}
        disableLargeImageWarning
        disableSmallImageWarning
        onLayout={handleLayoutChange}
      />
    </Box>
  );
}
