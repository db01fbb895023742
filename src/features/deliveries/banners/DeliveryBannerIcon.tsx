import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import type { ColorToken } from "@/shared/components/theme/theme";

interface Props {
  name: IconName;
  iconColor?: ColorToken;
  containerColor?: ColorToken;
}

/** Stands at the start of what the carrier says of a package. */
export const DeliveryBannerIcon = ({
  name,
  iconColor = "text",
  containerColor = "bg-fill-secondary",
}: Props) => (
  <Box padding="space-8" borderRadius="radius-max" backgroundColor={containerColor}>
    <Icon name={name} size="m" color={iconColor} />
  </Box>
);
