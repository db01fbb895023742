import { memo } from "react";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { FlatListItemSafeWrapper } from "@/shared/components/swipeable/FlatListItemSafeWrapper";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { formatMailDate } from "./mailDate";
import type { EmailItem } from "./useEmailPages";

interface Props {
  item: EmailItem;
  onPress: (id: string) => void;
}

export const EmailListItem = memo(function EmailListItem({ item, onPress }: Props) {
  const { id, sender, subject, preview } = item;
  const date = formatMailDate(item.date);
  return (
    <FlatListItemSafeWrapper>
      <Touchable
        isListItem
        accessibilityRole="button"
        accessibilityLabel={[sender, date, subject, preview].filter(Boolean).join(", ")}
        onPress={() => onPress(id)}
      >
        <Box paddingHorizontal="screen-margin" paddingVertical="space-8" gap="space-2">
          <HStack alignItems="baseline" gap="space-8">
            <Text flex={1} variant="bodyTitleLarge" numberOfLines={1}>
              {sender}
            </Text>
            <Text variant="caption" color="text-secondary">
              {date}
            </Text>
          </HStack>
          {!!subject && (
            <Text variant="bodySmall" numberOfLines={1}>
              {subject}
            </Text>
          )}
          {!!preview && (
            <Text variant="bodySmall" color="text-secondary" numberOfLines={1}>
              {preview}
            </Text>
          )}
        </Box>
      </Touchable>
    </FlatListItemSafeWrapper>
  );
});
