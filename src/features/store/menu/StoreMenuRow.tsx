import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { TextVariant } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  text: string;
  /** Default true. */
  subdued?: boolean;
  iconName?: IconName;
  /** Default "bodyLarge". */
  textVariant?: TextVariant;
  onPress: () => void;
}

export const StoreMenuRow = ({
  text,
  subdued = true,
  iconName,
  textVariant = "bodyLarge",
  onPress,
}: Props) => (
  <Touchable isListItem accessibilityRole="button" accessibilityLabel={text} onPress={onPress}>
    <HStack gap="space-8" alignItems="center" justifyContent="space-between">
      <Text variant={textVariant} flexShrink={1} opacity={subdued ? 0.75 : 1}>
        {text}
      </Text>
      {iconName && (
        <Box opacity={0.75}>
          <Icon name={iconName} color="text" />
        </Box>
      )}
    </HStack>
  </Touchable>
);
