import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { IMAGE_SIZE } from "./RowThumbnail";

const rows = Array.from({ length: 10 }, (_, row) => `row ${row}`);

export const NotificationsCenterViewPlaceholder = () => (
  <Box testID="notifications-center-placeholder" overflow="hidden">
    {rows.map((row) => (
      <HStack key={row} gap="space-12" paddingHorizontal="screen-margin" paddingVertical="space-12">
        <PlaceholderBox width={IMAGE_SIZE} height={IMAGE_SIZE} borderRadius="radius-max" />
        <Box flex={1} gap="space-4">
          <PlaceholderBox isText height={20} />
          <PlaceholderBox isText height={15} width="50%" />
          <PlaceholderBox isText height={10} width="35%" />
        </Box>
      </HStack>
    ))}
  </Box>
);
