import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";

interface Props {
  icon: IconName;
  showDeleteBadge?: boolean;
}

export const DeviceIcon = ({ icon, showDeleteBadge = false }: Props) => (
  <Box
    width={44}
    height={44}
    alignItems="center"
    justifyContent="center"
    borderRadius="radius-12"
    backgroundColor="bg-fill-secondary"
  >
    <Icon name={icon} sizeInPixels={28} />
    {showDeleteBadge && (
      <Box position="absolute" top={-6} right={-6} borderRadius="radius-max" backgroundColor="bg-fill-float">
        <Icon name="exclamation-circle-filled" size="m" color="text-critical" />
      </Box>
    )}
  </Box>
);
