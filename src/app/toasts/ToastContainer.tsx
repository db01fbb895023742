import { useEffect, useState } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useSharedState } from "@/core/state/sharedState";
import { OverlayView } from "@/shared/components/small-views/OverlayView";
import { type ShownToast, Toast } from "./Toast";

/** Shows what `useToast` asks for, one toast at a time. Stands once, above the navigation and the modals. */
export function ToastContainer() {
  const { value: request, setValue } = useSharedState("toastDescription", null);
  const [{ toast, number }, setShown] = useState<{ toast: ShownToast | null; number: number }>({
    toast: null,
    number: 0,
  });
  // A request to hide leaves the toast drawn until it has gone.
  const isAskedToHide = request?.type === "hide";
  if (request?.type !== "hide" && request !== toast) setShown({ toast: request, number: number + 1 });

  // Whoever shares, a mini too, has the user told where the link is.
  useEventBusConsumer({
    eventId: "link_copied",
    observer: () => setValue({ type: "info", text: t("Toasts.LinkCopied"), isMiniAppToast: false }),
  });
  useEffect(() => {
    if (isAskedToHide && !toast) setValue(null);
  }, [isAskedToHide, toast, setValue]);

  if (!toast) return null;
  return (
    <OverlayView testID="ToastContainer" isModal={false}>
      <Toast key={number} toast={toast} isAskedToHide={isAskedToHide} onHidden={() => setValue(null)} />
    </OverlayView>
  );
}
