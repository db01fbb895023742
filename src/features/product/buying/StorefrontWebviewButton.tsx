import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { useProductDetails } from "@/features/product/context";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { useStorefrontWebView } from "@/shop/storefront/storefrontWebViews";
import { useStorefrontWebViewPreloadExperiment } from "@/shop/storefront/useStorefrontWebViewPreloadExperiment";

interface Props {
  size?: ButtonProps["size"];
  onPress: () => void;
  rezeName: string;
  /** The product is sold on the store's own page alone. */
  isReferral?: boolean;
}

/** Leads to the product on the store's own page, which can load as soon as the button is seen. */
export function StorefrontWebviewButton({ size = "l", onPress, rezeName, isReferral = false }: Props) {
  const { selectedVariant, storefrontWebViewParams } = useProductDetails();
  const { preload } = useStorefrontWebView();
  const { enabled: loadsAhead } = useStorefrontWebViewPreloadExperiment();
  const { storefrontWebviewButtonSeen } = useProductDetailsReportingProvider();
  const id = "pdp-storefront-webview-button";
  const label = isReferral ? "PurchaseAtCTA" : "Label";
  return (
    <TrackingPixel
      id={isReferral ? `${id}-${selectedVariant.value?.id}` : id}
      onImpression={() => {
        storefrontWebviewButtonSeen();
        const page = storefrontWebViewParams.peek();
        if (loadsAhead && page) preload(page);
      }}
    >
      <Button
        size={size}
        variant={isReferral ? "secondary" : "tertiary"}
        text={t(`Products.StorefrontWebviewButton.${label}`, { rezeName })}
        accessibilityLabel={t("Products.StorefrontWebviewButton.AccessibilityLabel")}
        icon={isReferral ? undefined : <Icon name="link" size="l" color="text" />}
        iconMargin="space-4"
        onPress={onPress}
      />
    </TrackingPixel>
  );
}
