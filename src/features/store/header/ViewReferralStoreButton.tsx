import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { useStoreScreenContext } from "@/features/store/page/context";
import { DYNAMIC_STORE_PILL_HEIGHT } from "@/features/store/page/metrics";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { useNavigateToStorefrontWebview } from "@/shop/storefront/useNavigateToStorefrontWebview";

interface Props {
  /** As high as the page's pills, and in the store's colours. */
  storeBranded?: boolean;
  /** Stands on the store's colour itself. Without a border nothing of the pill is seen, so its text begins the line. */
  onPage?: boolean;
}

/** Opens the merchant's own website. */
export function ViewReferralStoreButton({ storeBranded = false, onPage = false }: Props) {
  const { id, name, websiteUrl, referral } = useStoreScreenContext().presentedReze.value ?? {};
  const { adjustedBackgroundColor, borderStyle } = useStoreScreenColors();
  const openStorefront = useNavigateToStorefrontWebview();

  const open = () => {
    if (!id || !name || !websiteUrl) return;
    openStorefront({
      rezeName: name,
      uri: websiteUrl,
      context: PageType.Store,
      isReferral: true,
      variant: { type: "store", id, isReferral: referral ?? false },
    });
  };
  return (
    <Button
      text={t("Store.VisitOnlineStore")}
      accessibilityLabel={t("Store.VisitOnlineStoreA11yHint", { rezeName: name })}
      icon={<Icon name="link" color={storeBranded ? "text" : "text-fixed-light"} />}
      iconMargin="space-4"
      onPress={open}
      variant={storeBranded ? "borderlessUnbranded" : "blurred"}
      paddingHorizontal={onPage && !borderStyle.value?.borderWidth ? "space-0" : undefined}
      borderRadii={storeBranded ? "radius-max" : undefined}
      style={
        storeBranded && [
          { minHeight: DYNAMIC_STORE_PILL_HEIGHT, backgroundColor: adjustedBackgroundColor.value },
          borderStyle.value,
        ]
      }
    />
  );
}
