import { useState } from "react";
import type { TextLayoutEvent } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

/** Blank, but no space: it keeps room for the chevron at the end of the last line. */
const BLANK = "\u2800";

type TextLine = TextLayoutEvent["nativeEvent"]["lines"][number];

interface Props {
  activeSubtitle: string;
  showChevron?: boolean;
}

/** A text that ends in a chevron. */
export function ShoppingEventBannerSubtitle({ activeSubtitle, showChevron = false }: Props) {
  const [lastLine, setLastLine] = useState<TextLine>();
  const measure = ({ nativeEvent }: TextLayoutEvent) => setLastLine(nativeEvent.lines.at(-1));

  return (
    <HStack flexWrap="wrap" alignItems="center" maxWidth="100%">
      <Text
        testID="BANNER_SUBTITLE_TEXT"
        variant="caption"
        color="bg-fill-secondary"
        textAlign="center"
        maxWidth="100%"
        numberOfLines={3}
        ellipsizeMode="tail"
        onTextLayout={showChevron ? measure : undefined}
      >
        {activeSubtitle + BLANK}
      </Text>
      {showChevron && lastLine && <Chevron line={lastLine} />}
    </HStack>
  );
}

const Chevron = ({ line: { x, y, width, height, ascender } }: { line: TextLine }) => (
  <Box
    testID="BANNER_SUBTITLE_CHEVRON"
    position="absolute"
    justifyContent="center"
    style={{ left: x + width - 0.7 * ascender, top: y, height }}
  >
    <Icon name="right-chevron" color="bg-fill-secondary" sizeInPixels={0.8 * height} />
  </Box>
);
