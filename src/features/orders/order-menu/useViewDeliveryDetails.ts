import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import type { OrderInMenuFragment } from "./orderMenu.generated";

interface Options {
  order: OrderInMenuFragment | null | undefined;
  referralSectionName: string;
}

/** Opens the order's package; of several the user chooses one by its tracking number. */
export function useViewDeliveryDetails({ order, referralSectionName }: Options) {
  const navigation = useTovoNavigation();
  const showListSheet = useListSheet();
  const rows = (order?.deliveries?.nodes ?? []).flatMap(({ id, tracker }) => {
    const open = () =>
      navigation.navigate("Delivery", { deliveryId: id, hideOrderCard: true, referralSectionName });
    return tracker?.trackingCode ? { text: tracker.trackingCode, onPress: open } : [];
  });
  return {
    canViewDeliveryDetails: rows.length > 0,
    viewDeliveryDetails() {
      if (rows.length <= 1) return rows[0]?.onPress();
      showListSheet(rows, {
        header: { title: t("OrderManagement.OrderDetailsSection.TrackingNumbers") },
        showCloseButton: false,
      });
    },
  };
}
