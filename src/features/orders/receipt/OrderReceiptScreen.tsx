import { OrderDeliveryType } from "@app/schema";
import { useMemo, useRef } from "react";
import { type HostInstance, View } from "react-native";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { UserSatisfactionElementReportingProvider } from "@/features/orders/survey/UserSatisfactionElementReportingProvider";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useQuery } from "@/network/hooks/useQuery";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { useInert } from "@/platform/coverage";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { OrderReceiptScreenPlaceholder } from "./OrderReceiptScreenPlaceholder";
import { OrderSummarySection } from "./OrderSummarySection";
import { PaymentSection } from "./PaymentSection";
import { RezeSection } from "./RezeSection";
import {
  OrderReceiptDocument,
  type ReceiptFragment,
  TovoCashOrderDetailsDocument,
  type TovoCashOrderDetailsQuery,
} from "./receipt.generated";
import { ShippingInfoSection } from "./ShippingInfoSection";
import { useShareAsPDF } from "./useShareAsPDF";

interface Props {
  route: { params: { orderId: string } };
}

/** An order as a receipt, to read or to keep. */
export function OrderReceiptScreen({ route: { params } }: Props) {
  const { orderId } = params;
  const options = { variables: { id: orderId }, fetchPolicy: "cache-and-network" } as const;
  const { data, error, networkStatus, refetch } = useQuery(OrderReceiptDocument, options);
  const measured = usePerformanceMeasureProps({ interactiveData: data, networkStatus, error });
  const cash = useQuery(TovoCashOrderDetailsDocument, options).data?.order;
  const { pageViewUuid } = usePageViewUuid();
  const untouchable = useInert(true);
  const wholeReceipt = useRef<HostInstance>(null);
  const share = useShareAsPDF({ orderId, ref: wholeReceipt });
  const order = data?.order;
  const headerOptions = useMemo(
    () => ({
      title: t("OrderFirstOrderDetails.Title"),
      rightActions: order
        ? [
            {
              icon: "native-share" as const,
              accessibilityLabel: t("OrderDetails.ShareAsPDF"),
              onPress: () => void share(),
            },
          ]
        : [],
    }),
    [order, share],
  );

  const contents = () => {
    if (order) {
      const receipt = <OrderReceiptView order={order} cash={cash} />;
      return (
        <>
          {receipt}
          {/* The picture to share: as high as the receipt, and light as paper. */}
          <Box
            ref={untouchable}
            position="absolute"
            width="100%"
            opacity={0}
            pointerEvents="none"
            {...hideFromAccessibility(true)}
          >
            <View ref={wholeReceipt} collapsable={false}>
              <AppThemeProvider>
                <Box backgroundColor="bg-fill" padding="screen-margin">
                  {receipt}
                </Box>
              </AppThemeProvider>
            </View>
          </Box>
        </>
      );
    }
    if (error && !data) return <QueryErrorView refetch={refetch} />;
    return (
      <ErrorView
        flexGrow={1}
        title={t("OrderManagement.NotFound.Title")}
        description={t("OrderManagement.NotFound.Description")}
      />
    );
  };
  return (
    <UserSatisfactionElementReportingProvider pageViewUuid={pageViewUuid} pageType={PageType.OrderReceipt}>
      <ScrollableLayout
        screenName={PageType.OrderReceipt}
        performanceMeasureProps={measured}
        headerOptions={headerOptions}
        loading={!data && !error}
        LoadingComponent={<OrderReceiptScreenPlaceholder />}
      >
        {contents()}
      </ScrollableLayout>
    </UserSatisfactionElementReportingProvider>
  );
}

interface ViewProps {
  order: ReceiptFragment;
  cash: TovoCashOrderDetailsQuery["order"] | undefined;
}

function OrderReceiptView({ order, cash }: ViewProps) {
  const { id, deliveryType, orderPayments, reze } = order;
  return (
    <>
      <OrderSummarySection order={order} tovoCashRedemptions={cash?.tovoCashRedemptions} />
      <ScreenWidthContainer>
        <Box marginTop="space-40" height={12} backgroundColor="border-tertiary" />
      </ScreenWidthContainer>
      <PaymentSection orderId={id} yPos={1} orderPayments={orderPayments ?? []} tovoCashOrderDetails={cash} />
      <ShippingInfoSection
        orderId={id}
        yPos={2}
        shippingAddress={order.shippingAddress}
        billingAddress={order.billingAddress}
        shippingMethod={deliveryType === OrderDeliveryType.retail ? undefined : order.shippingMethod}
        emailAddress={order.checkoutEmail}
      />
      {reze && <RezeSection order={order} reze={reze} yPos={3} />}
    </>
  );
}
