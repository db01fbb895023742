import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { CashCoin } from "@/shop/rewards/CashCoin";

const SIZE = 132;

/** Cash, and what happens to it. */
export const CoinPicture = ({ icon }: { icon: IconName }) => (
  <Box width={SIZE} height={SIZE} marginVertical="space-12">
    <CashCoin size={SIZE} />
    <Box
      position="absolute"
      right={-8}
      bottom={-4}
      width={52}
      height={52}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-max"
      backgroundColor="bg-fill"
    >
      <Icon name={icon} size="xl" color="text-brand" />
    </Box>
  </Box>
);
