import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { ProductCard } from "@/features/feed/product-card/ProductCard";
import { FAVORITE_OVERLAY_ITEM } from "@/features/feed/products/overlayItems";
import { productPageOf } from "@/features/feed/products/productPageOf";
import { toProduct } from "@/features/feed/products/toProduct";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import type { ProductModel } from "@/features/feed/types";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Button } from "@/shared/components/buttons/Button";
import { Grid } from "@/shared/components/grid/Grid";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { OrderToReviewDocument } from "./writeReview.generated";

const SHOWN = 4;
const LONG_PRESS_ACTIONS = ["share", "report"] as const;

/** Thanks for the review, and what others have bought with it. */
export function ReviewSuccessScreen({ route: { params } }: { route: { params: { orderId: string } } }) {
  const navigation = useTovoNavigation();
  const { navigateToProductPage } = useNavigateToProductPage();
  const { cardWidth } = useCardWidth("GRID");
  // The form before has asked for all of it.
  const { data } = useQuery(OrderToReviewDocument, { variables: { orderId: params.orderId } });
  const { reze, alsoBought } = data?.order ?? {};
  const found = alsoBought?.products?.nodes;
  const products = useMemo(
    () =>
      found
        ?.slice(0, SHOWN)
        .map((product) =>
          toProduct({ product, imageWidth: cardWidth, overlayItems: { bottomRight: FAVORITE_OVERLAY_ITEM } }),
        ) ?? [],
    [found, cardWidth],
  );
  const headerOptions = useMemo(
    () => ({
      leftButtonProps: [
        {
          icon: "cross" as const,
          testID: "CLOSE_REVIEW_SUCCESS_SCREEN",
          accessibilityLabel: t("Header.CloseA11yLabel"),
          onPress: navigation.goBack,
        },
      ],
    }),
    [navigation],
  );
  const openProduct = ({ item }: { item: ProductModel }) =>
    navigateToProductPage({ ...productPageOf(item), referralPageType: PageType.ReviewSuccess });
  return (
    <ScrollableLayout screenName={PageType.ReviewSuccess} headerOptions={headerOptions}>
      <VStack alignItems="center" gap="space-12" paddingVertical="space-32">
        <MerchantAvatar size="xl" image={reze?.visualTheme?.logoImage} rezeName={reze?.name} />
        <Text variant="headerBold" textAlign="center" accessibilityRole="header">
          {t("Reviews.Success.Title")}
        </Text>
        <Text variant="bodySmall" color="text-secondary" textAlign="center">
          {t("Reviews.Success.Description", { rezeName: reze?.name ?? "" })}
        </Text>
        <Button variant="tertiary" text={t("Reviews.Success.Done")} onPress={() => navigation.goBack()} />
      </VStack>
      {products.length > 0 && (
        <ProductActionsProvider goToProductPage={openProduct}>
          <Text variant="sectionTitle" accessibilityRole="header" marginBottom="space-12">
            {t("Reviews.Success.AlsoBought")}
          </Text>
          <Grid
            data={products}
            spaceBetweenItems="space-8"
            verticalSpaceBetweenItems="space-24"
            renderItem={({ item }) => (
              <ProductCard
                product={item}
                trackingId={`product-grid-${item.id}`}
                longPressActionKeys={LONG_PRESS_ACTIONS}
              >
                <ProductCard.Title label={item.title} />
                <ProductCard.Price
                  price={item.price}
                  originalPrice={item.originalPrice}
                  discounted={item.hasDiscount}
                />
              </ProductCard>
            )}
          />
        </ProductActionsProvider>
      )}
    </ScrollableLayout>
  );
}
