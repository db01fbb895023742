import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { MerchantLockup } from "@/features/cart/card/MerchantLockup";
import type { ConfirmedLineItemFragment } from "@/features/checkout/confirmation/confirmation.generated";
import { OrderConfirmationOrderDetails } from "@/features/checkout/confirmation/OrderConfirmationOrderDetails";
import { useOrderDetailsQuery } from "@/features/checkout/confirmation/useOrderDetailsQuery";
import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import { formatOrderStatus } from "@/features/orders/status/orderStatus";
import { useNavigateToProductPage } from "@/features/product/useNavigateToProductPage";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  route: { params: { orderId: string } };
}

/** One order: how far it is, what is in it, where it goes and what it cost. */
// TODO(orders): the sections that the server composes, such as parcels, returns and offers.
export function OrderPageScreen({ route: { params } }: Props) {
  const { data, error, refetch } = useOrderDetailsQuery(params.orderId);
  const { navigateToStore } = useNavigateToStore();
  const { navigateToProductPage } = useNavigateToProductPage();
  const order = data?.order;

  const contents = () => {
    if (error && !data) return <QueryErrorView refetch={() => void refetch().catch(() => undefined)} />;
    if (!order) {
      return (
        <ErrorView
          title={t("Orders.Page.NotFound.Title")}
          description={t("Orders.Page.NotFound.Description")}
        />
      );
    }
    const { reze } = order;
    return (
      <VStack gap="space-24" paddingTop="space-16">
        <VStack gap="space-4">
          <Text variant="headerNormal" accessibilityRole="header">
            {formatOrderStatus(order.displayStatus)}
          </Text>
          {order.orderNumber && (
            <Text variant="bodySmall" color="text-tertiary">
              {t("Checkout.OrderConfirmation.Header.Description", { orderNumber: order.orderNumber })}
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
        <OrderConfirmationOrderDetails
          order={order}
          hasErrorLoadingOrderId={false}
          onLineItemPress={({
            corvaneProductId,
            corvaneVariantId,
            productTitle,
          }: ConfirmedLineItemFragment) =>
            corvaneProductId &&
            navigateToProductPage({
              productId: corvaneProductId,
              variantId: corvaneVariantId ?? undefined,
              productTitle: productTitle ?? undefined,
              brokerId: reze?.id,
              referralPageType: PageType.OrderManagement,
              rezeHasNativePagesEnabled: reze?.nativeProductPagesEnabled,
              isProductDiscoveryEligible: true,
            })
          }
        />
      </VStack>
    );
  };

  return (
    <ScrollableLayout
      screenName={PageType.OrderManagement}
      headerOptions={headerOptions}
      loading={!data && !error}
      LoadingComponent={<FeedPlaceholder />}
    >
      {contents()}
    </ScrollableLayout>
  );
}

const headerOptions = {};
