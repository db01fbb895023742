import { memo } from "react";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  text: string;
  onPress: () => void;
  /** For a low shelf: the arrow stands beside the text. */
  isCompact?: boolean;
}

/** Ends a shelf with the way to all of it. Fills its place. */
export const ShelfEndTile = memo(({ text, onPress, isCompact = false }: Props) => (
  <Touchable
    isListItem
    accessibilityRole="link"
    testID={isCompact ? "COMPACT_SHELF_END_TILE" : "SHELF_END_TILE"}
    onPress={onPress}
    style={{ height: "100%" }}
  >
    <Box
      flex={1}
      flexDirection={isCompact ? "row" : "column-reverse"}
      gap="space-4"
      padding="space-8"
      alignItems="center"
      justifyContent="center"
      borderRadius={isCompact ? "radius-8" : "radius-12"}
      backgroundColor="bg-fill-secondary"
    >
      <Text variant={isCompact ? "buttonSmall" : "bodyTitleSmall"} flexShrink={1} textAlign="center">
        {text}
      </Text>
      <Icon name="arrow-right" size={isCompact ? "m" : "l"} />
    </Box>
  </Touchable>
));
