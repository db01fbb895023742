import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { getHostname } from "@/core/url";
import { StorefrontWebviewButton } from "@/features/product/buying/StorefrontWebviewButton";
import { useProductDetails } from "@/features/product/context";
import { ProductContextLinks } from "@/features/product/minis/ProductContextLinks";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { getNavigationParams } from "@/features/store/policies/getNavigationParams";
import { StorePolicies, type StorePolicy } from "@/features/store/policies/StorePolicies";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useNavigateToStorefrontWebview } from "@/shop/storefront/useNavigateToStorefrontWebview";
import { ProductDescriptionSheetContent } from "./ProductDescriptionSheetContent";
import { ProductDetailsDescriptionPlaceholder } from "./ProductDetailsDescriptionPlaceholder";

const LINES = 4;
/** Shorter texts fit into the lines, but for large letters: they are shown whole then. */
const SHORT = 160;
/** What the first lines can't show. */
const RICH = /<(?:a|h\d|img|li|table)\b/i;

/** What the merchant says of the product, and what the store says of its ways. */
export function ProductDetailsDescription() {
  const { product, reze, showStorefrontLink, actions } = useProductDetails();
  const navigation = useTovoNavigation();
  const showWhole = useDescriptionSheet();
  if (!product.value) return <ProductDetailsDescriptionPlaceholder />;
  const { description: text, descriptionHtml: html } = product.value;
  const { shippingPolicy, returnPolicy, termsOfService, privacyPolicy } = reze.value?.policies ?? {};
  const open = ({ type, content }: StorePolicy) => {
    if ("rawHTML" in content) return showWhole(content.rawHTML);
    const rezeId = reze.value?.id ?? "";
    navigation.navigate("Store.Policy", getNavigationParams({ type, rezeId, content }));
  };

  return (
    <Box paddingTop="space-32" gap="space-16">
      {text && <Excerpt text={text} html={html} onMore={showWhole} />}
      <Box>
        <StorePolicies
          onPressDetailsRow={open}
          // Such as a picture or a table alone.
          description={text ? undefined : html}
          shippingPolicy={shippingPolicy?.embedUrl}
          returnPolicy={returnPolicy?.embedUrl}
          termsOfService={termsOfService?.embedUrl}
          privacyPolicy={privacyPolicy?.embedUrl}
        />
        <ProductContextLinks />
      </Box>
      {showStorefrontLink.value && (
        <Box paddingHorizontal="screen-margin">
          <StorefrontWebviewButton
            rezeName={reze.value?.name ?? ""}
            onPress={actions.navigateToStorefrontWebview}
          />
        </Box>
      )}
    </Box>
  );
}

interface ExcerptProps {
  text: string;
  html: string | null | undefined;
  onMore: (html: string) => void;
}

/** The first lines; a press shows the rest. */
function Excerpt({ text, html, onMore }: ExcerptProps) {
  const isWhole = !html || (text.length < SHORT && !RICH.test(html));
  const body = (
    <>
      <Text variant="bodyTitleLarge" accessibilityRole="header" marginBottom="space-8">
        {t("Products.Description")}
      </Text>
      <Text color="text-secondary" numberOfLines={isWhole ? undefined : LINES}>
        {text}
      </Text>
    </>
  );
  return (
    <Box paddingHorizontal="screen-margin">
      {isWhole ? (
        body
      ) : (
        <Touchable
          accessibilityRole="button"
          accessibilityHint={t("Products.DescriptionMore")}
          onPress={() => onMore(html)}
        >
          {body}
          <Text variant="bodyLargeBold" marginTop="space-8">
            {t("Products.DescriptionMore")}
          </Text>
        </Touchable>
      )}
    </Box>
  );
}

/** Gives what shows the merchant's text whole, with its pictures, tables and links. */
function useDescriptionSheet() {
  const { product, reze } = useProductDetails();
  const { descriptionRevealPressed, descriptionLinkPressed } = useProductDetailsReportingProvider();
  const navigateToStorefront = useNavigateToStorefrontWebview();
  const openInAppLink = useOpenInAppLink();
  const showSheet = useSheet();

  return (html: string) => {
    const { onlineStoreUrl, referral } = product.peek() ?? {};
    const store = reze.peek();
    const follow = (url: string) => {
      const isOfStore = !!onlineStoreUrl && getHostname(url) === getHostname(onlineStoreUrl);
      descriptionLinkPressed(url, isOfStore);
      if (!isOfStore || !store) return void openInAppLink(url);
      navigateToStorefront({
        uri: url,
        context: PageType.Product,
        rezeName: store.name ?? "",
        allowUriQueryParams: true,
        variant: { type: "store", id: store.id, isReferral: Boolean(referral) },
      });
    };
    descriptionRevealPressed();
    showSheet(
      (dismiss) => (
        <ProductDescriptionSheetContent
          html={html}
          baseUrl={onlineStoreUrl ?? undefined}
          onLinkPressed={(url) => {
            dismiss();
            follow(url);
          }}
        />
      ),
      { header: { title: t("Products.Description") } },
    );
  };
}
