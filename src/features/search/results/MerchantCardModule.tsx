import { RezeInAppVisibilityStatus } from "@app/schema";
import { CardSize } from "@/features/feed/sizes/cardSize";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { useStorefrontWebView } from "@/shop/storefront/storefrontWebViews";
import { useNavigateToStorefrontWebview } from "@/shop/storefront/useNavigateToStorefrontWebview";
import { useStorefrontWebViewPreloadExperiment } from "@/shop/storefront/useStorefrontWebViewPreloadExperiment";
import type { SearchStoreFragment } from "../modular/search.generated";
import { type MerchantModuleProps, ResultMerchantCard } from "./ResultMerchantCard";

/** The one store that was meant. */
export function MerchantCardModule({ module, pageType }: MerchantModuleProps<"MerchantCard">) {
  const { reze, yPos } = module;
  const { fullCardWidth } = useCardWidth("SINGLE");
  const { navigateToStore } = useNavigateToStore();
  const openWebsite = useNavigateToStorefrontWebview();
  const { preload } = useStorefrontWebView();
  const { enabled: preloads } = useStorefrontWebViewPreloadExperiment();

  const { id, name, websiteUrl } = reze;
  const website =
    opensOnline(reze) && websiteUrl && name
      ? {
          uri: websiteUrl,
          context: pageType,
          variant: { type: "store", id, isReferral: Boolean(reze.referral) } as const,
          rezeName: name,
        }
      : undefined;
  return (
    <ResultMerchantCard
      module={module}
      reze={reze}
      xPos={0}
      yPos={yPos}
      width={fullCardWidth}
      size={CardSize.FULLWIDTH}
      onView={() => {
        if (preloads && website) preload(website);
      }}
      onPress={() => {
        if (website) openWebsite(website);
        else navigateToStore({ source: pageType, params: { rezeId: id } });
      }}
    />
  );
}

/** The app has no page for it, or not for everyone. */
const opensOnline = ({ inAppVisibilityStatus }: SearchStoreFragment) =>
  inAppVisibilityStatus === RezeInAppVisibilityStatus.VISIBLE_AND_NOT_DISCOVERABLE ||
  inAppVisibilityStatus === RezeInAppVisibilityStatus.ELIGIBLE_AND_NOT_VISIBLE;
