import { OrderDeliveryStatus, OrderDeliveryType } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useReportParsingProblem } from "@/features/orders/problem-report/useReportParsingProblem";
import { useMarkOrderArchived } from "@/features/orders/useMarkOrderArchived";
import {
  useMarkOrderAsDeliveredMutation,
  useMarkOrderAsDeliveredUndo,
} from "@/features/orders/useMarkOrderAsDelivered";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { ListSheetRow } from "@/shared/components/sheets/ListSheetRows";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { useCopyToClipboard } from "@/shop/orders/useCopyToClipboard";
import type { OrderInMenuFragment } from "./orderMenu.generated";
import { useDeleteOrder } from "./useDeleteOrder";
import { useReportOrderIssue } from "./useReportOrderIssue";
import { useReturnPolicyUrl } from "./useReturnPolicyUrl";
import { useViewDeliveryDetails } from "./useViewDeliveryDetails";

const MENU = "order_overflow_menu";

/** Gives what opens the menu of an order: what can be done with it as a whole. */
export function useOrderOverflowMenu(order: OrderInMenuFragment | null | undefined) {
  const showListSheet = useListSheet();
  const items = useOrderOverflowMenuItems(order);
  return useActions(() => ({
    open: () => showListSheet(items, { header: { title: t("OrderManagement.Overflow.Title") } }),
  })).send.open;
}

function useOrderOverflowMenuItems(order: OrderInMenuFragment | null | undefined): ListSheetRow[] {
  const navigation = useTovoNavigation();
  const { showInfo } = useToast();
  const { canViewDeliveryDetails, viewDeliveryDetails } = useViewDeliveryDetails({
    order,
    referralSectionName: MENU,
  });
  const returnPolicyUrl = useReturnPolicyUrl(order);
  const marking = useOrderToggleDeliveryStatus(order);
  const markArchived = useMarkOrderArchived();
  const { showReportIssue, reportIssue } = useReportOrderIssue(order);
  const { showReportParsingProblem, reportParsingProblem } = useReportParsingProblem({
    type: "order",
    order: order ?? undefined,
  });
  const copyOrderNumber = useCopyToClipboard({
    text: order?.orderNumber,
    orderId: order?.id,
    pageType: PageType.OrderManagement,
    toastMsg: t("OrderFirstOrderDetails.OrderNumberCopied"),
  });
  const askToDelete = useDeleteOrder(order);

  const isPickup = order?.deliveryType === OrderDeliveryType.pick_up;
  const isArchived = !!order?.archived;
  const archive = () => {
    if (!order) return;
    // At once: it nearly always works. The toast of a failure takes its place.
    showInfo(t(isArchived ? "OrderDetails.Order.OrderUnarchived" : "OrderDetails.Order.OrderArchived"));
    void markArchived({ archived: !isArchived, order });
  };

  return [
    ...when(canViewDeliveryDetails, {
      iconName: "order",
      text: t("OrderManagement.DeliveryDetailsSection.Title"),
      onPress: viewDeliveryDetails,
    }),
    ...when(!!returnPolicyUrl, {
      iconName: "about",
      text: t("OrderDetails.RefundPolicy"),
      onPress: () => navigation.navigate("ReturnPolicy", { referralSectionName: MENU, url: returnPolicyUrl }),
    }),
    ...when(marking.canMarkAsDelivered, {
      iconName: "checkmark-circle",
      text: t(`OrderManagement.Overflow.${isPickup ? "MarkAsPickedUp" : "MarkAsDelivered"}`),
      onPress: marking.onMarkedAsDelivered,
    }),
    ...when(!marking.canMarkAsDelivered && !!order?.canUndoMarkAsDelivered, {
      iconName: "cross-circle",
      text: t(`OrderManagement.Overflow.${isPickup ? "MarkAsPickedUpUndo" : "MarkAsDeliveredUndo"}`),
      onPress: marking.onMarkedAsDeliveredUndo,
    }),
    {
      iconName: "archived-order",
      text: t(`OrderDetails.Order.${isArchived ? "UnarchiveOrder" : "ArchiveOrder"}`),
      onPress: archive,
    },
    ...when(showReportIssue, {
      iconName: "exclamation-circle",
      text: t("OrderFirstOrderDetails.ReportIssue"),
      onPress: reportIssue,
    }),
    ...when(!showReportIssue && showReportParsingProblem, {
      iconName: "exclamation-circle",
      text: t("OrderFirstOrderDetails.ReportParsingProblem.Menu"),
      onPress: reportParsingProblem,
    }),
    ...when(!!order?.orderNumber, {
      iconName: "copy",
      text: t("OrderManagement.Overflow.CopyOrderNumber"),
      onPress: () => void copyOrderNumber(),
    }),
    {
      iconName: "delete",
      iconColor: "text-critical",
      color: "text-critical",
      text: t("OrderDetails.Delete"),
      onPress: askToDelete,
    },
  ];
}

const when = (isShown: boolean, item: ListSheetRow): ListSheetRow[] => (isShown ? [item] : []);

function useOrderToggleDeliveryStatus(order: OrderInMenuFragment | null | undefined) {
  const { reportEvent } = useQuillet();
  const mark = useMarkOrderAsDeliveredMutation();
  const undo = useMarkOrderAsDeliveredUndo();
  const report = (interactionType: InteractionType) => () =>
    reportEvent({
      type: "interaction",
      interactionType,
      pageType: PageType.OrderManagement,
      interactionValue: order?.id,
    });
  const status = order?.deliveryStatus;
  return {
    canMarkAsDelivered: status !== OrderDeliveryStatus.delivered && status !== OrderDeliveryStatus.picked_up,
    onMarkedAsDelivered: () =>
      void (order && mark(order, report(InteractionType.OrderManagementMarkAsDelivered))),
    onMarkedAsDeliveredUndo: () =>
      void (order && undo(order, report(InteractionType.OrderManagementMarkAsDeliveredUndo))),
  };
}
