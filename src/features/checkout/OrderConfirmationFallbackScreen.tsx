import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { OrderConfirmationDetailRow } from "@/features/orders/confirmation/OrderConfirmationDetailRow";
import { OrderConfirmationHeader } from "@/features/orders/confirmation/OrderConfirmationHeader";
import { OrderConfirmationProductImageStack } from "@/features/orders/confirmation/OrderConfirmationProductImageStack";
import type { OrderConfirmationParams } from "@/features/orders/confirmation/OrderConfirmationScreen";
import {
  OrderConfirmationPriceDetails,
  RightElementPlaceholder,
} from "@/features/orders/confirmation/PriceDetails";
import { useCheckoutReceiptFromCartId } from "@/features/orders/confirmation/useCheckoutReceiptFromCartId";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { useCheckoutScreenLeftButton } from "./onboarding/useCheckoutScreenLeftButton";

interface Props {
  route: { params: OrderConfirmationParams };
}

/** Confirms what was paid while its order can't be found. */
export function OrderConfirmationFallbackScreen({ route: { params } }: Props) {
  const { checkout, brokerId, rezeName } = params;
  const { checkoutReceipt, hasError, retry } = useCheckoutReceiptFromCartId(checkout?.cartId);
  const { navigateToStore } = useNavigateToStore();
  const leftButton = useCheckoutScreenLeftButton({
    backBehavior: "back",
    pageType: PageType.OrderConfirmationFallback,
    brokerId,
    checkout,
  });
  const reze = checkoutReceipt?.reze;
  const lineItems = (checkoutReceipt?.productsData ?? []).map(
    ({ corvaneVariantId, title, image }, index) => ({
      id: corvaneVariantId ?? String(index),
      productTitle: title,
      image,
    }),
  );

  return (
    <ScrollableLayout
      screenName={PageType.OrderConfirmationFallback}
      renderAfterInteraction={false}
      headerOptions={{ leftButtonProps: [leftButton] }}
    >
      <OrderConfirmationHeader
        rezeName={rezeName ?? reze?.name}
        rezeLogo={reze?.visualTheme?.logoImage ?? (checkoutReceipt || hasError ? null : undefined)}
        orderNumber={null}
        handleMerchantLogoPress={() =>
          brokerId &&
          navigateToStore({ source: PageType.OrderConfirmationFallback, params: { rezeId: brokerId } })
        }
      />
      {hasError ? (
        <QueryErrorView
          title={t("Checkout.OrderConfirmation.Fallback.ErrorTitle")}
          description={t("Checkout.OrderConfirmation.Fallback.ErrorMessage")}
          refetch={retry}
        />
      ) : checkoutReceipt ? (
        <>
          <OrderConfirmationDetailRow
            subtitle={rezeName ?? reze?.name}
            rightElement={<OrderConfirmationProductImageStack lineItems={lineItems} />}
            showBottomDivider
          />
          <OrderConfirmationPriceDetails displayedTotalPrice={checkoutReceipt.totalPrice} />
        </>
      ) : (
        <RightElementPlaceholder />
      )}
    </ScrollableLayout>
  );
}
