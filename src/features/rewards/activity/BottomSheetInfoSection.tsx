import { Platform } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface InfoItemProps {
  icon: IconName;
  description: string;
}

/** A longer text runs over lines, and its icon stands beside the first. */
const ONE_LINE = 50;

/** A few facts on a coloured sheet. */
export const BottomSheetInfoSection = ({ items }: { items: readonly InfoItemProps[] }) => (
  <Box
    width="100%"
    padding="space-16"
    gap="space-12"
    borderRadius="radius-12"
    borderWidth={0.5}
    borderColor="border-image"
    backgroundColor="bg-overlay-fixed-light-20"
  >
    {items.map((item) => (
      <InfoItem key={item.description} {...item} />
    ))}
  </Box>
);

const InfoItem = ({ icon, description }: InfoItemProps) => (
  <HStack gap="space-8" alignItems={description.length > ONE_LINE ? "flex-start" : "center"}>
    <ElevatedBox
      width={28}
      height={28}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-max"
      backgroundColor="bg-overlay-fixed-light-20"
      shadow={Platform.OS === "android" ? undefined : "xs"}
    >
      <Icon name={icon} size="l" color="text-fixed-light" />
    </ElevatedBox>
    <Box flex={1}>
      <Text variant="bodySmall" color="text-fixed-light">
        {description}
      </Text>
    </Box>
  </HStack>
);
