import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props extends Omit<BoxProps, "children"> {
  warnings: readonly string[];
}

export function CartWarnings({ warnings, ...box }: Props) {
  if (!warnings.length) return null;
  return (
    <Box gap="space-4" {...box}>
      {warnings.map((warning) => (
        <HStack key={warning} gap="space-4" alignItems="center" testID="cart-warning">
          <Icon name="exclamation-circle" size="m" color="text-critical" testID="icon-info" />
          <Text variant="caption" color="text-critical" flexShrink={1}>
            {warning}
          </Text>
        </HStack>
      ))}
    </Box>
  );
}
