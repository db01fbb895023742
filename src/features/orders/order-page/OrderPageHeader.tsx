import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { MerchantLockup } from "@/features/cart/card/MerchantLockup";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { formatOrderStatus } from "@/features/orders/status/orderStatus";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

type Known = Pick<OrderInListFragment, "displayStatus" | "orderNumber" | "reze">;

/** How far the order is, and whose it is. */
export function OrderPageHeader({ order: { displayStatus, orderNumber, reze } }: { order: Known }) {
  const { navigateToStore } = useNavigateToStore();
  return (
    <VStack gap="space-16" marginHorizontal="screen-margin">
      <VStack gap="space-4">
        <Text variant="headerNormal" accessibilityRole="header">
          {formatOrderStatus(displayStatus)}
        </Text>
        {orderNumber && (
          <Text variant="bodySmall" color="text-tertiary">
            {t("Checkout.OrderConfirmation.Header.Description", { orderNumber })}
          </Text>
        )}
      </VStack>
      {reze && (
        <MerchantLockup
          rezeName={reze.name ?? ""}
          image={reze.visualTheme?.logoImage}
          onPress={() => navigateToStore({ source: PageType.OrderManagement, params: { rezeId: reze.id } })}
        />
      )}
    </VStack>
  );
}
