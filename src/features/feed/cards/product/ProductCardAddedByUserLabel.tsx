import { t } from "@/core/i18n/translator";
import type { ProductModel } from "@/features/feed/types";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

type Props = Pick<ProductModel, "addedByUser">;

/** Who put a product into a shared list. */
export const ProductCardAddedByUserLabel = ({ addedByUser }: Props) => (
  <HStack alignItems="center" gap="space-4">
    <Text variant="caption" color="text-tertiary">
      {t("ProductCard.AddedBy")}
    </Text>
    <Avatar
      size="xxs"
      borderRadius="radius-max"
      image={addedByUser?.avatar?.image}
      name={addedByUser?.displayName ?? ""}
    />
  </HStack>
);
