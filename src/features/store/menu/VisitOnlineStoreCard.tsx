import { t } from "@/core/i18n/translator";
import { DynamicStoreMenuCard } from "./DynamicStoreMenuCard";
import { StoreMenuRow } from "./StoreMenuRow";
import { type OnlineStore, useVisitOnlineStore } from "./useVisitOnlineStore";

export function VisitOnlineStoreCard(store: OnlineStore) {
  const visit = useVisitOnlineStore(store);
  if (!visit) return null;
  return (
    <DynamicStoreMenuCard>
      <StoreMenuRow
        text={t("DynamicStore.VisitOnlineStore.Title")}
        subdued={false}
        textVariant="bodyLargeBold"
        iconName="arrow-right-corner"
        onPress={visit}
      />
    </DynamicStoreMenuCard>
  );
}
