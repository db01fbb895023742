import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { IMAGE_SIZE } from "./RowThumbnail";

/** Beside the middle of the picture, however long the text is. */
const DOT_TOP = 12 + IMAGE_SIZE / 2 - 3;

interface Props {
  isUnread: boolean;
  title: string;
  caption: string;
  left?: ReactNode;
  right?: ReactNode;
}

/** What notifications and announcements look like in the list. */
export const RowContent = ({ isUnread, title, caption, left, right }: Props) => (
  <HStack
    gap="space-12"
    paddingHorizontal="screen-margin"
    paddingVertical="space-12"
    backgroundColor="bg-fill"
  >
    {isUnread && (
      <Box
        testID="UNREAD_BADGE"
        position="absolute"
        top={DOT_TOP}
        left={7}
        width={6}
        height={6}
        borderRadius="radius-max"
        backgroundColor="bg-fill-critical"
      />
    )}
    {left}
    <Box flex={1} gap="space-2" justifyContent="center" minHeight={IMAGE_SIZE}>
      <Text variant={isUnread ? "bodyTitleSmall" : "bodySmall"} color={isUnread ? "text" : "text-secondary"}>
        {title}
      </Text>
      {!!caption && (
        <Text variant="caption" color="text-secondary">
          {caption}
        </Text>
      )}
    </Box>
    {right}
  </HStack>
);
