import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import { useSharedStateSetter } from "@/core/state/sharedState";
import { connection } from "@/platform/connection";
import type { ToastContent, ToastType } from "./toastDescription";

/** A text, or all that can be said of a toast. */
export type ToastRequest = string | ToastContent;

/**
 * Short messages over the current screen; the last request wins. The flag marks the toasts of a mini. The
 * functions stay the same from render to render.
 */
export function useToast(isMiniAppToast = false) {
  const { setValue } = useSharedStateSetter("toastDescription", null);
  return useMemo(() => {
    const show = (type: ToastType, request: ToastRequest, isOfMini = isMiniAppToast) => {
      const content = typeof request === "string" ? { text: request } : request;
      setValue({ ...content, type, isMiniAppToast: isOfMini });
    };
    const showError = (request: ToastRequest = t("Toasts.Error.Generic"), isOfMini?: boolean) =>
      show("error", request, isOfMini);

    return {
      showInfo: (request: ToastRequest) => show("info", request),
      showFeedback: (request: ToastRequest) => show("feedback", request),
      showError,
      /** Blames the connection when there is none. */
      showErrorWithNetworkCheck(
        request: ToastRequest = t("Toasts.Error.Generic"),
        offlineText = t("Toasts.Error.GenericNetworkConnection"),
      ) {
        if (connection.peek().isConnected) showError(request);
        else showError(typeof request === "string" ? offlineText : { ...request, text: offlineText });
      },
      showCta: (content: ToastContent) => show("cta", content),
      showCtaError: (content: ToastContent) => show("cta-error", content),
      showCustom: (content: ToastContent) => show("custom", content),
      hideToast: () => setValue({ type: "hide", isMiniAppToast }),
    };
  }, [setValue, isMiniAppToast]);
}
