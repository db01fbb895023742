import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import type { ListedNode } from "@/features/orders/data/useOrdersPages";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { deliveryTitle } from "@/shop/orders/status/deliveryTitle";

interface Props {
  reze?: Pick<NonNullable<OrderInListFragment["reze"]>, "name" | "visualTheme"> | null;
  item: ListedNode;
}

const VERY_LARGE = 2;

/** Whose order it is, or what the package is called. */
export function OrderSectionItemHeader({ reze, item }: Props) {
  const { fontScale } = useTextScaleSettings();
  const name = { variant: "bodyTitleSmall", numberOfLines: fontScale >= VERY_LARGE ? 3 : 1 } as const;
  if (reze) {
    return (
      <HStack gap="space-8" alignItems="center">
        <MerchantAvatar size="xs" image={reze.visualTheme?.logoImage} rezeName={reze.name} />
        <Text {...name} flexShrink={1}>
          {reze.name}
        </Text>
      </HStack>
    );
  }
  return item.__typename === "Delivery" && <Text {...name}>{deliveryTitle(item)}</Text>;
}
