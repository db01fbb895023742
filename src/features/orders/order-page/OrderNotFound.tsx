import { t } from "@/core/i18n/translator";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { ErrorView } from "@/shared/components/error-views/ErrorView";

/** An order that isn't the user's may be in their mail. One that is still on its way into the app can't be. */
export function OrderNotFound({ isExpected = false }: { isExpected?: boolean }) {
  const { navigateAutoImportOrders } = useNavigateAutoImportOrders();
  const label = t("OrderManagement.NotFound.Import");
  return (
    <ErrorView
      title={t("OrderManagement.NotFound.Title")}
      description={t("OrderManagement.NotFound.Description")}
      callToAction={isExpected ? undefined : { label, a11yLabel: label, onPress: navigateAutoImportOrders }}
    />
  );
}
