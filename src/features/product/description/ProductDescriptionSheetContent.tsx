import { useState } from "react";
import { ScrollView, useWindowDimensions } from "react-native";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { Box } from "@/shared/components/box/Box";
import type { HtmlViewProps } from "@/shared/components/html/HtmlView";

// Few products need it, and it is large.
const HtmlView = lazyScreen(() => import("@/shared/components/html/HtmlView"), "HtmlView")();

/** All that the merchant says. The sheet is as high as the text, within limits, and scrolls only beyond them. */
export function ProductDescriptionSheetContent(text: HtmlViewProps) {
  const { height } = useWindowDimensions();
  const [contentHeight, setContentHeight] = useState(0);
  const maxHeight = 0.75 * height;
  return (
    <Box maxHeight={maxHeight} minHeight={0.3 * height}>
      <ScrollView scrollEnabled={contentHeight > maxHeight}>
        <Box
          paddingHorizontal="screen-margin"
          onLayout={({ nativeEvent }) => setContentHeight(Math.ceil(nativeEvent.layout.height))}
        >
          <HtmlView {...text} />
        </Box>
      </ScrollView>
    </Box>
  );
}
