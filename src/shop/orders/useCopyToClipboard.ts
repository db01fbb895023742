import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { clipboard } from "@/platform/clipboard";
import { useToast } from "@/shared/components/toast/useToast";

interface Copied {
  text?: string | null;
  pageType?: PageType;
  /** Default: a tracking number. */
  interactionType?: InteractionType;
  /** Said when it is done. */
  toastMsg?: string;
  orderId?: string;
}

/** Gives what copies a number of an order or a package. */
export function useCopyToClipboard({
  text,
  pageType,
  interactionType = InteractionType.TrackingNumberCopied,
  toastMsg,
  orderId,
}: Copied) {
  const { reportEvent } = useQuillet();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  return useActions(() => ({
    async copy() {
      if (!text) return;
      reportEvent({ type: "interaction", interactionType, pageType, interactionValue: orderId });
      try {
        await clipboard.setText(text);
        if (toastMsg) showInfo(toastMsg);
      } catch {
        // Browsers may refuse it.
        showErrorWithNetworkCheck();
      }
    },
  })).send.copy;
}
