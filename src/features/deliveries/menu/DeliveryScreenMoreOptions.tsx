import { DeliveryFlag, DeliveryMethodType } from "@app/schema";
import { type ReactNode, useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useReportParsingProblem } from "@/features/orders/problem-report/useReportParsingProblem";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { VStack } from "@/shared/components/layout/Stack";
import {
  useMarkDeliveryAsDelivered,
  useMarkDeliveryAsDeliveredUndo,
} from "@/shop/orders/useMarkDeliveryAsDelivered";
import type { DeliveryHeaderFragment } from "./deliveryMenu.generated";

/** Below everything that is known of a package: what the user knows better. */
export function DeliveryScreenMoreOptions({ delivery }: { delivery: DeliveryHeaderFragment }) {
  const { id, deliveryFlags, deliveryMethodType } = delivery;
  const can = (flag: DeliveryFlag) => !!deliveryFlags?.includes(flag);
  const canMark = can(DeliveryFlag.CAN_BE_MARKED_AS_DELIVERED);
  const canUndo = !canMark && can(DeliveryFlag.CAN_UNDO_MARK_AS_DELIVERED);
  return (
    <VStack>
      {(canMark || canUndo) && (
        <DeliveryScreenStateButton
          id={id}
          deliveryMethodType={deliveryMethodType}
          canUndoMarkAsDelivered={canUndo}
        />
      )}
      {can(DeliveryFlag.CAN_UPDATE_TRACKING_DETAILS) && <DeliveryScreenEditButton delivery={delivery} />}
      <DeliveryScreenReportIncorrectInformationButton delivery={delivery} />
    </VStack>
  );
}

interface StateButtonProps {
  id: string;
  deliveryMethodType: DeliveryMethodType | null;
  canUndoMarkAsDelivered: boolean;
}

function DeliveryScreenStateButton({ id, deliveryMethodType, canUndoMarkAsDelivered }: StateButtonProps) {
  const { reportEvent } = useQuillet();
  const markAsDelivered = useMarkDeliveryAsDelivered();
  const undoMark = useMarkDeliveryAsDeliveredUndo();
  // Once it is marked the button takes the mark back: a second press must not do that.
  const isSending = useRef(false);

  const change = (interactionType: InteractionType, send: (deliveryId: string) => Promise<void>) => () => {
    if (isSending.current) return;
    isSending.current = true;
    reportEvent({
      type: "interaction",
      interactionType,
      pageType: PageType.Delivery,
      interactionValue: id,
    });
    void send(id).finally(() => {
      isSending.current = false;
    });
  };

  return canUndoMarkAsDelivered ? (
    <OptionButton
      testID="DeliveryScreenStateButtonDeliveryUndo"
      icon="cross-circle"
      text={getMarkAsDeliveredUndoText(deliveryMethodType)}
      onPress={change(InteractionType.OrdersFirstTrackerDetailMarkAsDeliveredUndo, undoMark)}
    />
  ) : (
    <OptionButton
      testID="DeliveryScreenStateButtonDelivery"
      icon="checkmark-circle"
      text={getMarkAsDeliveredText(deliveryMethodType)}
      onPress={change(InteractionType.OrdersFirstTrackerDetailMarkAsDelivered, markAsDelivered)}
    />
  );
}

const getMarkAsDeliveredText = (method: DeliveryMethodType | null) =>
  t(`TrackerScreen.${method === DeliveryMethodType.PICK_UP ? "MarkAsPickedUp" : "MarkAsDelivered"}`);

const getMarkAsDeliveredUndoText = (method: DeliveryMethodType | null) =>
  t(`TrackerScreen.${method === DeliveryMethodType.PICK_UP ? "MarkAsPickedUpUndo" : "MarkAsDeliveredUndo"}`);

function DeliveryScreenEditButton({ delivery: { id } }: { delivery: { id: string } }) {
  const { reportEvent, page } = useQuillet();
  const navigation = useTovoNavigation();
  return (
    <OptionButton
      testID="DeliveryScreenEditButton"
      icon="pencil"
      text={t("TrackerScreen.EditPackage")}
      onPress={() => {
        reportEvent({
          type: "interaction",
          interactionType: InteractionType.TrackerDetailEditPackageButtonPressed,
          pageType: page.getPageType(),
        });
        navigation.navigate("EditDeliveryModal", {
          deliveryId: id,
          source: "Delivery",
          shouldShowCloseButton: true,
        });
      }}
    />
  );
}

function DeliveryScreenReportIncorrectInformationButton({
  delivery,
}: {
  delivery: Pick<DeliveryHeaderFragment, "id" | "order">;
}) {
  const { reportParsingProblem } = useReportParsingProblem({ type: "delivery", delivery });
  return (
    <OptionButton
      testID="DeliveryScreenReportIncorrectInformationButton"
      icon="exclamation-circle"
      text={t("TrackerScreen.ReportIncorrectInformation")}
      onPress={reportParsingProblem}
    />
  );
}

interface OptionButtonProps extends Pick<ButtonProps, "text" | "onPress" | "testID"> {
  icon: IconName;
}

const OptionButton = ({ icon, ...button }: OptionButtonProps): ReactNode => (
  <Button
    size="l"
    variant="borderlessUnbranded"
    icon={<Icon name={icon} color="text-fixed-dark" />}
    iconMargin="space-8"
    justificationStyle="start"
    paddingHorizontal="space-4"
    containerStyle={{ marginLeft: -4 }}
    {...button}
  />
);
