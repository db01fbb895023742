import { DeliveryFlag, DeliveryMethodType, DeliveryState } from "@app/schema";
import { useRef, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useDeliveryArchivedStateUpdate } from "@/features/feed/swipe/useDeliveryArchivedStateUpdate";
import { useReportParsingProblem } from "@/features/orders/problem-report/useReportParsingProblem";
import { useStoreContactSheet } from "@/features/store/contact/useStoreContactSheet";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { ListSheetRow } from "@/shared/components/sheets/ListSheetRows";
import { useToast } from "@/shared/components/toast/useToast";
import {
  useMarkDeliveryAsDelivered,
  useMarkDeliveryAsDeliveredUndo,
} from "@/shop/orders/useMarkDeliveryAsDelivered";
import { callPhoneNumber } from "./callPhoneNumber";
import type { DeliveryHeaderFragment } from "./deliveryMenu.generated";
import { useDeleteDelivery } from "./useDeleteDelivery";

interface Item extends ListSheetRow {
  event: InteractionType;
  /** The user comes back to the menu. */
  staysOpen?: boolean;
}

const textOf = (name: string) => t(`DeliveryScreen.Header.OverflowMenu.Items.${name}`);

/** The menu of a package, for a `ListSheet`: the actions that the server allows on it now. */
export function useDeliveryMenu(delivery: DeliveryHeaderFragment) {
  const { id, deliveryFlags, state, deliveryMethodType, order, tracker } = delivery;
  const page = useCurrentPageData();
  const { reportEvent } = useQuillet();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const navigation = useTovoNavigation();
  const updateArchivedState = useDeliveryArchivedStateUpdate();
  const markAsDelivered = useMarkDeliveryAsDelivered();
  const undoMark = useMarkDeliveryAsDeliveredUndo();
  const askToDelete = useDeleteDelivery(delivery);
  const { showReportParsingProblem, reportParsingProblem } = useReportParsingProblem({
    type: "delivery",
    delivery,
  });
  const showContactSheet = useStoreContactSheet(order?.reze?.id, { prefetch: true });

  const can = (flag: DeliveryFlag) => !!deliveryFlags?.includes(flag);
  const isArchived = state === DeliveryState.ARCHIVED;
  const isPickup = deliveryMethodType === DeliveryMethodType.PICK_UP;
  const phone = tracker?.carrierInfo?.phone?.trim();

  const [isVisible, setVisible] = useState(false);
  const isOpen = useRef(false);
  const { send } = useActions(() => ({
    toggleSheet() {
      isOpen.current = !isOpen.current;
      reportEvent({
        type: "interaction",
        interactionType: isOpen.current
          ? InteractionType.DeliveryScreenOverflowMenuButtonPressed
          : InteractionType.DeliveryScreenOverflowMenuClose,
        pageType: page.getPageType(),
      });
      setVisible(isOpen.current);
    },
  }));

  const archive = async () => {
    // At once: it nearly always works, and the screen stays as it is.
    showInfo(t(isArchived ? "Toasts.Package.Unarchived" : "Toasts.Package.Archived"));
    const isUpdated = await updateArchivedState({ id, archived: !isArchived }).catch(() => false);
    if (!isUpdated) showErrorWithNetworkCheck();
  };
  const call = async (number: string) => {
    if (await callPhoneNumber(number))
      reportEvent({ type: "interaction", interactionType: InteractionType.CallCarrier });
  };

  const items: Item[] = [
    ...when(!!order?.reze?.id, {
      event: InteractionType.DeliveryScreenOverflowMenuStoreContactButtonPressed,
      iconName: "reze-chat",
      text: t("DeliveryScreen.Header.OverflowMenu.Items.ContactStore", {
        rezeName: delivery.sellerName || order?.reze?.name || "",
      }),
      onPress: () => void showContactSheet(),
    }),
    ...when(can(DeliveryFlag.CAN_UPDATE_TRACKING_DETAILS), {
      event: InteractionType.DeliveryScreenOverflowMenuEditTrackerButtonPressed,
      iconName: "pencil",
      text: textOf("Edit"),
      onPress: () =>
        navigation.navigate("EditDeliveryModal", {
          deliveryId: id,
          source: "Delivery",
          shouldShowCloseButton: true,
        }),
    }),
    ...when(can(DeliveryFlag.CAN_BE_ARCHIVED) || isArchived, {
      event: isArchived
        ? InteractionType.DeliveryScreenOverflowMenuMarkAsUnarchivedButtonPressed
        : InteractionType.DeliveryScreenOverflowMenuMarkAsArchivedButtonPressed,
      iconName: "archived-order",
      text: textOf(isArchived ? "MarkAsUnarchived" : "MarkAsArchived"),
      onPress: () => void archive(),
    }),
    ...when(can(DeliveryFlag.CAN_BE_MARKED_AS_DELIVERED), {
      event: InteractionType.DeliveryScreenOverflowMenuMarkAsDeliveredButtonPressed,
      iconName: "checkmark-circle",
      text: textOf(isPickup ? "MarkAsPickedUp" : "MarkAsDelivered"),
      onPress: () => void markAsDelivered(id),
    }),
    ...when(can(DeliveryFlag.CAN_UNDO_MARK_AS_DELIVERED) && !can(DeliveryFlag.CAN_BE_MARKED_AS_DELIVERED), {
      event: InteractionType.DeliveryScreenOverflowMenuMarkAsDeliveredUndoButtonPressed,
      iconName: "cross-circle",
      text: textOf(isPickup ? "MarkAsPickedUpUndo" : "MarkAsDeliveredUndo"),
      onPress: () => void undoMark(id),
    }),
    ...when(showReportParsingProblem, {
      event: InteractionType.DeliveryScreenOverflowMenuReportProblemButtonPressed,
      iconName: "exclamation-circle",
      text: textOf("ReportingIncorrectInformation"),
      staysOpen: true,
      onPress: reportParsingProblem,
    }),
    ...when(!!phone, {
      event: InteractionType.DeliveryScreenOverflowMenuCarrierContactPhoneButtonPressed,
      iconName: "phone",
      text: textOf("ContactCarrier"),
      staysOpen: true,
      onPress: () => void call(phone ?? ""),
    }),
    ...when(can(DeliveryFlag.CAN_DELETE), {
      event: InteractionType.DeliveryScreenOverflowMenuDeleteButtonPressed,
      iconName: "delete",
      iconColor: "text-critical",
      color: "text-critical",
      text: textOf("Delete.Text"),
      staysOpen: true,
      onPress: () => askToDelete(send.toggleSheet),
    }),
  ];

  return {
    toggleSheet: send.toggleSheet,
    sheet: {
      isVisible,
      closeSheet: send.toggleSheet,
      header: { title: t("DeliveryScreen.Header.OverflowMenu.Header") },
      listData: items.map(({ event, staysOpen, ...row }) => ({
        ...row,
        onPress: () => {
          // A second press, while the sheet is on its way out.
          if (!isOpen.current) return;
          reportEvent({
            type: "order_entity_interaction",
            entityType: EntityType.Delivery,
            entityId: id,
            interactionType: event,
            yPos: -1,
          });
          if (!staysOpen) send.toggleSheet();
          row.onPress();
        },
      })),
    },
  };
}

const when = (isShown: boolean, item: Item): Item[] => (isShown ? [item] : []);
