import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { ProductDetailsActions } from "./ProductDetailsActions";

interface Props {
  onImpression?: () => void;
  showHorizontalButtons?: boolean;
}

/** For a store that sells its subscriptions on its own page: once here, as a subscription there. */
export function NonNativeSubscriptionView({ onImpression, showHorizontalButtons }: Props) {
  const { product, actions } = useProductDetails();
  const { requiresSellingPlan, onlineStoreUrl, reze } = product.value ?? {};
  const text = t("Products.Subscriptions.OptOutButton", { rezeName: reze?.name });
  if (!product.value) return null;
  return (
    <TrackingPixel id="non-native-subscription-view" onImpression={onImpression}>
      <Box testID="non-native-subscription-view" paddingTop="space-16" gap="space-8">
        {!requiresSellingPlan && (
          <ProductDetailsActions showHorizontalButtons={showHorizontalButtons} paddingTop="space-0" />
        )}
        {!!onlineStoreUrl && (
          <Box paddingHorizontal="screen-margin">
            <Button
              testID="opted-out-button"
              size="l"
              variant={requiresSellingPlan ? "secondary" : "tertiary"}
              text={text}
              icon={<Icon name="link" size="l" color={requiresSellingPlan ? "text-inverse" : "text"} />}
              iconMargin="space-4"
              onPress={actions.navigateToStorefrontWebview}
            />
          </Box>
        )}
      </Box>
    </TrackingPixel>
  );
}
