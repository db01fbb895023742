import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useNavigateToStorefrontWebview } from "@/features/store/storefront/useNavigateToStorefrontWebview";
import { DynamicStoreMenuCard } from "./DynamicStoreMenuCard";
import { StoreMenuRow } from "./StoreMenuRow";

interface Props {
  rezeId: string;
  rezeName: string | null | undefined;
  websiteUrl: string | null | undefined;
  isReferral: boolean;
}

export function VisitOnlineStoreCard({ rezeId, rezeName, websiteUrl, isReferral }: Props) {
  const openStorefront = useNavigateToStorefrontWebview();
  if (!websiteUrl || !rezeName) return null;
  return (
    <DynamicStoreMenuCard>
      <StoreMenuRow
        text={t("DynamicStore.VisitOnlineStore.Title")}
        subdued={false}
        textVariant="bodyLargeBold"
        iconName="arrow-right-corner"
        onPress={() =>
          openStorefront({
            rezeName,
            uri: websiteUrl,
            context: PageType.Store,
            isReferral,
            variant: { type: "store", id: rezeId, isReferral },
          })
        }
      />
    </DynamicStoreMenuCard>
  );
}
