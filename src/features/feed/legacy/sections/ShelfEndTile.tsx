import { memo } from "react";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  text: string;
  onPress: () => void;
  testID?: string;
}

/** Ends a shelf with the way to all of it. Fills its place. */
export const ShelfEndTile = memo(({ text, onPress, testID }: Props) => (
  <Touchable accessibilityRole="link" isListItem onPress={onPress} testID={testID} style={{ height: "100%" }}>
    <Box
      flex={1}
      flexDirection="row"
      gap="space-4"
      padding="space-8"
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-8"
      backgroundColor="bg-fill-secondary"
    >
      <Text variant="buttonSmall" flexShrink={1} textAlign="center">
        {text}
      </Text>
      <Icon name="arrow-right" size="m" />
    </Box>
  </Touchable>
));
