import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { Text } from "@/shared/components/text/Text";

interface Props {
  title: string;
  description?: string;
  iconName?: IconName;
}

/** One thing that a mini asks for. */
export const MiniPermissionsRow = ({ title, description, iconName }: Props) => (
  <Box flexDirection="row" alignItems="center" gap="space-12">
    {iconName && (
      <Box padding="space-8" borderRadius="radius-12" backgroundColor="bg-overlay-fixed-dark-04">
        <Icon name={iconName} size="m" color="text" />
      </Box>
    )}
    <Box flex={1}>
      <Text variant="captionBold">{title}</Text>
      {description && (
        <Text variant="caption" color="text-tertiary">
          {description}
        </Text>
      )}
    </Box>
  </Box>
);
