import { useEffect, useRef } from "react";
import { t } from "@/core/i18n/translator";
import { sleep } from "@/core/lib/sleep";
import { useActions } from "@/core/state/hooks";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { useToast } from "@/shared/components/toast/useToast";

/** The toast is gone by then. */
const BEFORE_RETRY = 200;

type Retry = (by: "user" | "connection") => void;

/** Tells those who aren't in the app yet that the server can't be reached. */
export function useShowNetworkError() {
  const { showError, showCtaError, hideToast } = useToast();
  /** Of the toast that waits for the user. */
  const waiting = useRef<{ retry: Retry }>(undefined);

  const { send } = useActions(() => ({
    showNetworkError: () => showError(t("Toasts.NoInternetErrorMsg.Title")),

    /**
     * The only way on, unless the connection comes back: swiped away or replaced, it returns for as long as the caller is
     * there.
     */
    showNetworkErrorRetry(retry: Retry) {
      const offer = { retry };
      waiting.current = offer;
      showCtaError({
        text: t("Toasts.NoInternetErrorMsg.Title"),
        ctaText: t("Toasts.NoInternetErrorMsg.Cta"),
        duration: "persist",
        onToastHidden: () => waiting.current === offer && send.showNetworkErrorRetry(retry),
        async onCta() {
          if (waiting.current !== offer) return;
          waiting.current = undefined;
          await sleep(BEFORE_RETRY);
          retry("user");
        },
      });
    },
    async retryOnceConnected() {
      const offer = waiting.current;
      if (!offer) return;
      send.withdraw();
      await sleep(BEFORE_RETRY);
      offer.retry("connection");
    },
    withdraw() {
      if (!waiting.current) return;
      waiting.current = undefined;
      hideToast();
    },
  }));
  useRetryOnceConnected(true, send.retryOnceConnected);
  useEffect(() => send.withdraw, [send]);
  return send;
}
