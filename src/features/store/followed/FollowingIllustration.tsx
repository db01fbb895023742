import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import type { ColorToken } from "@/shared/components/theme/theme";

const stores: { icon: IconName; color: ColorToken; left: `${number}%`; top: number; size: number }[] = [
  { icon: "reze", color: "bg-fill-brand-secondary", left: "8%", top: 44, size: 72 },
  { icon: "favorites-filled", color: "bg-fill-brand", left: "36%", top: 20, size: 96 },
  { icon: "gift", color: "bg-fill-success-secondary", left: "72%", top: 52, size: 64 },
];

/** Three stores in a row, the middle one a favourite. */
export const FollowingIllustration = () => (
  <Box testID="following-empty-image" width="100%" height={160}>
    {stores.map(({ icon, color, left, top, size }) => (
      <Box
        key={icon}
        position="absolute"
        left={left}
        top={top}
        width={size}
        height={size}
        borderRadius="radius-28"
        backgroundColor={color}
        alignItems="center"
        justifyContent="center"
      >
        <Icon name={icon} size="xxl" color={color === "bg-fill-brand" ? "text-fixed-light" : "text-brand"} />
      </Box>
    ))}
  </Box>
);
