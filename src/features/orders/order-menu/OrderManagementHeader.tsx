import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useFeedContext } from "@/features/feed/legacy/FeedContext";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { useOrderEntityReporting } from "@/features/orders/reports/useOrderEntityReporting";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { formatOrderStatus } from "@/shop/orders/status/orderStatus";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

type Known = Pick<OrderInListFragment, "id" | "displayStatus" | "orderNumber" | "reze">;

interface Props {
  order: Known & { isCorvaneOrder?: boolean | null };
}

/** Whose order it is, and how far it has come. */
export function OrderManagementHeader({ order }: Props) {
  const { id, displayStatus, orderNumber, reze, isCorvaneOrder } = order;
  const { pageType } = useFeedContext();
  const { navigateToStore } = useNavigateToStore({ fallback: "webview" });
  const { reportInteraction } = useOrderEntityReporting();
  const { maxLines } = useTextScaleSettings();
  const statusLabel = formatOrderStatus(displayStatus);
  const openStore = () => {
    if (!reze) return;
    reportInteraction({
      interactionType: InteractionType.OrderManagementMerchantAvatarPressed,
      interactionValue: reze.id,
      entityId: id,
      entityType: OrderEntityType.Order,
      yPos: 0,
    });
    navigateToStore({
      source: pageType,
      params: { rezeId: reze.id, referralPage: { pageType, pageValue: id } },
    });
  };
  return (
    <HStack gap="space-12" alignItems="center" marginHorizontal="screen-margin">
      {reze && (
        <ConditionalTouchable
          accessibilityRole="link"
          accessibilityLabel={isCorvaneOrder ? (reze.name ?? undefined) : undefined}
          onPress={isCorvaneOrder ? openStore : undefined}
        >
          <MerchantAvatar size="m" image={reze.visualTheme?.logoImage} rezeName={reze.name} />
        </ConditionalTouchable>
      )}
      <VStack flex={1}>
        <Text variant="bodyTitleSmall" numberOfLines={maxLines(1)} accessibilityRole="header">
          {reze?.name}
        </Text>
        <Text variant="caption" color="text-secondary">
          {orderNumber
            ? t("OrderManagement.Header.SubtitleWithOrderNumber", { orderNumber, statusLabel })
            : statusLabel}
        </Text>
      </VStack>
    </HStack>
  );
}
