import { t } from "@/core/i18n/translator";
import { useGetInstallmentsDetails } from "@/features/pay/plan/useGetInstallmentsDetails";
import { ratioOf } from "@/features/pay/plan/useMakePaymentStatus";
import { AlertBox, type AlertParams } from "@/shared/components/alert/AlertBox";
import type { DismissModal } from "@/shared/components/modal/types";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

interface Props {
  orderId: string;
  onAction: DismissModal;
  deleteAlertOptions: AlertParams;
}

/** Asks whether to delete an order once it is known that its plan is paid; else it says why that can't be done. */
export function DeleteOrderAlert({ orderId, onAction, deleteAlertOptions }: Props) {
  const { loading, error, installmentsDetails } = useGetInstallmentsDetails({ orderId });
  const isPaid = !error && (ratioOf(installmentsDetails?.paymentProgress) ?? 0) >= 1;
  return <AlertBox testID="MODAL_ALERT_BOX" {...alertNow()} onAction={onAction} />;

  function alertNow(): AlertParams {
    if (loading) return placeholders;
    if (isPaid) return deleteAlertOptions;
    return {
      title: t("Modals.DeleteOrderError.Title"),
      message: t("Modals.DeleteOrderError.Body"),
      positiveText: t("Modals.DeleteOrderError.Positive"),
    };
  }
}

const placeholders: AlertParams = {
  title: <PlaceholderBox isText height={12} width="100%" testID="title-placeholder" />,
  message: <PlaceholderBox isText height={12} width="100%" marginVertical="space-16" />,
};
