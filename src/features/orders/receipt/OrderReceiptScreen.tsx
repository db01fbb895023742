import { OrderDeliveryType } from "@app/schema";
import { useMemo, useRef } from "react";
import { type HostInstance, View } from "react-native";
import { useCurrentPageData } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { MerchantLockup } from "@/features/cart/card/MerchantLockup";
import { FeedPlaceholder } from "@/features/feed/placeholders/FeedPlaceholder";
import { UserSatisfactionElementReportingProvider } from "@/features/orders/survey/UserSatisfactionElementReportingProvider";
import { canContact } from "@/features/store/contact/contactData";
import { useStoreContactSheet } from "@/features/store/contact/useStoreContactSheet";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useQuery } from "@/network/hooks/useQuery";
import { hideFromAccessibility } from "@/shared/components/accessibility/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { OrderSummarySection } from "./OrderSummarySection";
import { PaymentSection } from "./PaymentSection";
import {
  OrderReceiptDocument,
  type ReceiptFragment,
  TovoCashOrderDetailsDocument,
  type TovoCashOrderDetailsQuery,
} from "./receipt.generated";
import { ShippingInfoSection } from "./ShippingInfoSection";
import { SubSection } from "./SubSection";
import { useShareAsPDF } from "./useShareReceipt";

interface Props {
  route: { params: { orderId: string } };
}

/** An order as a receipt, to read or to keep. */
export function OrderReceiptScreen({ route: { params } }: Props) {
  const { orderId } = params;
  const options = { variables: { id: orderId }, fetchPolicy: "cache-and-network" } as const;
  const { data, error, refetch } = useQuery(OrderReceiptDocument, options);
  const cash = useQuery(TovoCashOrderDetailsDocument, options).data?.order;
  const { getPageViewUuid } = useCurrentPageData();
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
    if (error && !data) return <QueryErrorView refetch={() => void refetch().catch(() => undefined)} />;
    return (
      <ErrorView
        title={t("OrderManagement.NotFound.Title")}
        description={t("OrderManagement.NotFound.Description")}
      />
    );
  };
  return (
    <UserSatisfactionElementReportingProvider
      pageViewUuid={getPageViewUuid()}
      pageType={PageType.OrderReceipt}
    >
      <ScrollableLayout
        screenName={PageType.OrderReceipt}
        headerOptions={headerOptions}
        loading={!data && !error}
        LoadingComponent={<FeedPlaceholder />}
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
  const showContactSheet = useStoreContactSheet(reze?.id);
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
      {reze && (
        <SubSection
          id={`reze_section_${id}`}
          elementType="reze_section"
          yPos={3}
          title={t("OrderFirstOrderDetails.RezeSection.Title")}
        >
          <MerchantLockup
            rezeName={reze.name ?? ""}
            image={reze.visualTheme?.logoImage}
            onPress={canContact(reze.contacts) ? () => void showContactSheet() : undefined}
          />
        </SubSection>
      )}
    </>
  );
}
