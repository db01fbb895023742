import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  title: string;
  chevronDirection?: "down" | "up";
}

/** Says that there is more to see, and whether it is shown. */
export const CartLineItemExpandableTitle = ({ title, chevronDirection = "down" }: Props) => (
  <HStack alignItems="center" gap="space-4">
    <Text variant="caption" numberOfLines={1} ellipsizeMode="tail" flexShrink={1}>
      {title}
    </Text>
    <Box
      width={12}
      height={12}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-max"
      backgroundColor="bg-fill-secondary"
    >
      <Icon name={chevronDirection === "up" ? "bold-up-chevron" : "bold-down-chevron"} sizeInPixels={8} />
    </Box>
  </HStack>
);
