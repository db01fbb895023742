import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ErrorView, type ErrorViewProps } from "@/shared/components/error-views/ErrorView";
import { useStorefrontWebView } from "@/shop/storefront/storefrontWebViews";
import {
  type StorefrontWebViewParams,
  useNavigateToStorefrontWebview,
} from "@/shop/storefront/useNavigateToStorefrontWebview";
import { useStorefrontWebViewPreloadExperiment } from "@/shop/storefront/useStorefrontWebViewPreloadExperiment";
import { useStoreScreenContext } from "./context";

interface Props extends Omit<ErrorViewProps, "title" | "description" | "callToAction"> {
  rezeId: string;
  rezeName: string;
  /** Without one there is nowhere to go. */
  websiteUrl?: string | null;
  isRezeReferral: boolean;
}

/** For a store of whose products the app may show none: they are on its own website. */
export function NoEligibleProductsView({ rezeId, rezeName, websiteUrl, isRezeReferral, ...layout }: Props) {
  const { reportEvent, page } = useQuillet();
  const openStorefront = useNavigateToStorefrontWebview();

  const { preload } = useStorefrontWebView();
  const { enabled: loadsAhead } = useStorefrontWebViewPreloadExperiment();

  const label = t("Store.NoEligibleProducts.VisitOnlineStore");
  const siteAt = (uri: string): StorefrontWebViewParams => ({
    context: page.getPageType(),
    variant: { type: "store", id: rezeId, isReferral: isRezeReferral },
    rezeName,
    uri,
  });
  const visit = (uri: string) => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.RezeWebsiteLinkOpen,
      interactionValue: rezeId,
      pageType: PageType.Store,
    });
    openStorefront(siteAt(uri));
  };
  return (
    <TrackingPixel
      id="visit-reze"
      onImpression={() => {
        if (websiteUrl && loadsAhead) preload(siteAt(websiteUrl));
      }}
    >
      <ErrorView
        title={t("Store.NoEligibleProducts.Title")}
        description={t("Store.NoEligibleProducts.Description")}
        callToAction={websiteUrl ? { label, a11yLabel: label, onPress: () => visit(websiteUrl) } : undefined}
        {...layout}
      />
    </TrackingPixel>
  );
}

/** The same for the store whose page this is; nothing while too little is known of it. */
export function StoreScreenNoEligableProducts() {
  const { rezeId, presentedReze } = useStoreScreenContext();
  const { name, websiteUrl, referral } = presentedReze.value ?? {};
  if (!name || !websiteUrl) return null;
  return (
    <NoEligibleProductsView
      rezeId={rezeId}
      rezeName={name}
      websiteUrl={websiteUrl}
      isRezeReferral={referral ?? false}
    />
  );
}
