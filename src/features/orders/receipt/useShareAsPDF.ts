import { type RefObject, useRef } from "react";
import type { HostInstance } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { log } from "@/observability/metrics";
import { shareViewAsDocument } from "@/platform/documents";
import { useToast } from "@/shared/components/toast/useToast";

interface Receipt {
  orderId: string;
  /** The whole receipt, whatever is scrolled into view. */
  ref: RefObject<HostInstance | null>;
}

/** Gives what hands the receipt to the user as a document. Never fails. */
export function useShareAsPDF({ orderId, ref }: Receipt) {
  const { reportEvent } = useQuillet();
  const { showError } = useToast();
  const isRunning = useRef(false);
  return useActions(() => ({
    async share() {
      if (isRunning.current) return;
      isRunning.current = true;
      reportEvent({
        type: "order_entity_interaction",
        entityId: orderId,
        entityType: OrderEntityType.Order,
        interactionType: InteractionType.ShareAsPDF,
        yPos: 0,
        xPos: 0,
      });
      try {
        await shareViewAsDocument(ref, `order_receipt_${fileSafe(orderId)}`);
      } catch (error) {
        const message = t("Toasts.ExportPDFError");
        showError(message);
        log(error, { message, orderId });
      } finally {
        isRunning.current = false;
      }
    },
  })).send.share;
}

/** Global ids have slashes, which a file's name can't. */
const fileSafe = (orderId: string) => (orderId.split("/").at(-1) ?? "").replace(/[^a-z0-9]/gi, "");
