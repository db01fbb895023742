import { t } from "@/core/i18n/translator";
import type { OrderHistoryParams } from "@/features/orders/store-history/OrderHistoryScreen";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { DynamicStoreMenuCard } from "./DynamicStoreMenuCard";
import { StoreMenuRow } from "./StoreMenuRow";

/** The way to what the user has ordered from the store. It takes the menu's place, so that back is the store. */
export function StoreOrdersCard(store: OrderHistoryParams) {
  const navigation = useTovoNavigation();
  return (
    <DynamicStoreMenuCard>
      <StoreMenuRow
        text={t("Store.OrderHistory.Title")}
        subdued={false}
        textVariant="bodyLargeBold"
        iconName="arrow-right"
        onPress={() => navigation.replace("Store.OrderHistory", store)}
      />
    </DynamicStoreMenuCard>
  );
}
