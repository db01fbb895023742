/*
 * Puts an icon in a fixed square beside a bold line and any smaller lines below it, read out as
 * one element.
 */
import { Box } from "@/shared/components/box/Box";
import type { IconName } from "@/shared/components/icons/types";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { IconBadge } from "./IconBadge";

interface Props {
  iconName: IconName;
  primaryText: string;
  /**
   * Each text is also its React key, so no two may be equal; sharedDataOf sees to that with a Set.
   * With no texts the icon and the title are centred on each other.
   */
  secondaryText?: readonly string[];
}

/** One kind of data that is shared. */
export const SharedDataRow = ({ iconName, primaryText, secondaryText = [] }: Props) => (
  <HStack gap="space-12" alignItems={secondaryText.length ? "flex-start" : "center"} accessible>
    <Box width={36} height={36}>
      <IconBadge variant="scope" icon={iconName} size="l" color="text" />
    </Box>
    <VStack flex={1}>
      <Text variant="captionBold" color="text-secondary" numberOfLines={2}>
        {primaryText}
      </Text>
      {secondaryText.map((text) => (
        <Text key={text} variant="caption" color="text-tertiary">
          {text}
        </Text>
      ))}
    </VStack>
  </HStack>
);
