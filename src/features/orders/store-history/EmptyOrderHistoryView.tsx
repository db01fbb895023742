import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { useNavigateToStorefrontWebview } from "@/shop/storefront/useNavigateToStorefrontWebview";

interface Props {
  websiteUrl: string | null | undefined;
  storeEligible: boolean;
  rezeName: string;
  rezeId: string;
  isRezeReferral: boolean;
}

/** Sends who has no orders from a store back to it, or to its own site. */
export function EmptyOrderHistoryView({
  websiteUrl,
  storeEligible,
  rezeName,
  rezeId,
  isRezeReferral,
}: Props) {
  const navigation = useTovoNavigation();
  const openStorefront = useNavigateToStorefrontWebview();
  const texts = storeEligible
    ? {
        title: t("Store.Overflow.EmptyOrdersPrimaryText"),
        description: t("Store.Overflow.EmptyOrdersSecondaryText"),
      }
    : {
        title: t("Store.Overflow.EmptyOrdersUnavailablePrimaryText"),
        description: t("Store.Overflow.EmptyOrdersUnavailableSecondaryText"),
      };
  const visit = () => {
    if (storeEligible) navigation.goBack();
    else if (websiteUrl)
      openStorefront({
        uri: websiteUrl,
        context: PageType.OrderHistory,
        rezeName,
        variant: { type: "store", id: rezeId, isReferral: isRezeReferral },
      });
  };
  const label = storeEligible ? t("Store.Overflow.VisitTovoStore") : t("Store.Overflow.VisitOnlineStore");
  return <EmptyState {...texts} ctaLabel={websiteUrl ? label : undefined} onCtaPress={visit} />;
}
