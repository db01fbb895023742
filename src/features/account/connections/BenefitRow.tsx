import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  icon: IconName;
  text: string;
}

/** One thing that speaks for a connection. */
export const BenefitRow = ({ icon, text }: Props) => (
  <HStack width="100%" alignItems="center" gap="space-12">
    <Box
      width={32}
      height={32}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-8"
      backgroundColor="bg-fill-secondary"
    >
      <Icon name={icon} />
    </Box>
    <Text variant="bodySmall" color="text-secondary" flex={1}>
      {text}
    </Text>
  </HStack>
);
