import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useCheckoutScreenLeftButton } from "@/features/checkout/onboarding/useCheckoutScreenLeftButton";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { OrderConfirmationProductImageStack } from "./OrderConfirmationProductImageStack";
import type { OrderConfirmationParams } from "./OrderConfirmationScreen";
import { OrderConfirmationPriceDetails, RightElementPlaceholder } from "./PriceDetails";
import { useCheckoutReceiptFromCartId } from "./useCheckoutReceiptFromCartId";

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
  const lineItems = checkoutReceipt?.productsData?.map(({ corvaneVariantId, title, image }, index) => ({
    id: corvaneVariantId ?? String(index),
    productTitle: title,
    image,
  }));

  return (
    <ScrollableLayout
      screenName={PageType.OrderConfirmationFallback}
      renderAfterInteraction={false}
      headerOptions={{ leftButtonProps: [leftButton] }}
    >
      {hasError ? (
        <QueryErrorView
          title={t("Checkout.OrderConfirmation.Fallback.ErrorTitle")}
          description={t("Checkout.OrderConfirmation.Fallback.ErrorMessage")}
          refetch={retry}
        />
      ) : (
        <VStack gap="space-24" paddingVertical="space-24">
          <HStack justifyContent="space-between" gap="space-16">
            <Text variant="headerNormal" accessibilityRole="header" flex={1}>
              {t("Checkout.OrderConfirmation.Header.Title")}
            </Text>
            <Touchable
              accessibilityRole="imagebutton"
              accessibilityLabel={rezeName ?? reze?.name ?? undefined}
              disabled={!brokerId}
              onPress={() =>
                brokerId &&
                navigateToStore({ source: PageType.OrderConfirmation, params: { rezeId: brokerId } })
              }
            >
              <MerchantAvatar size="l" image={reze?.visualTheme?.logoImage} rezeName={rezeName} />
            </Touchable>
          </HStack>
          {lineItems && <OrderConfirmationProductImageStack lineItems={lineItems} />}
          {checkoutReceipt ? (
            <OrderConfirmationPriceDetails displayedTotalPrice={checkoutReceipt.totalPrice} />
          ) : (
            <RightElementPlaceholder />
          )}
        </VStack>
      )}
    </ScrollableLayout>
  );
}
