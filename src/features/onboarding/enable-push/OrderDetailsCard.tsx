import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { HighlightElevatedBox } from "@/shared/components/box/HighlightElevatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { PackagePicture } from "@/shop/orders/PackagePicture";
import type { EnablePushProps } from "./EnablePushStep";

const PICTURE_SIZE = 56;

/** What a notification would say of the user's order. */
export function OrderDetailsCard({ order }: Pick<EnablePushProps, "order">) {
  const store = order?.rezeName;
  const text = (name: string) => t(`SmartOnboarding.EnablePush.Card.${name}`, { store });
  return (
    <HighlightElevatedBox shadow="m" borderRadius="radius-20">
      <HStack alignItems="center" gap="space-12" padding="space-12">
        {order?.imageUrl ? (
          <FastImageBox
            source={{ uri: order.imageUrl }}
            width={PICTURE_SIZE}
            height={PICTURE_SIZE}
            borderRadius="radius-12"
          />
        ) : (
          <PackagePicture size={PICTURE_SIZE} borderRadius="radius-12" />
        )}
        <Box flex={1}>
          <Text variant="bodyTitleSmall" numberOfLines={2}>
            {text(store ? "TitleWithStore" : "Title")}
          </Text>
          <Text color="text-secondary">{text("Status")}</Text>
        </Box>
      </HStack>
    </HighlightElevatedBox>
  );
}
