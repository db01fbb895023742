import type { PageType } from "@/core/currentPage/pageType";
import { keepLinkedBuyerToken } from "@/core/linkedBuyerToken";
import { useActions } from "@/core/state/hooks";
import { getClipboardContent } from "../buyer-token/getClipboardContent";
import { useBuyerToken } from "../buyer-token/useBuyerToken";
import { useReportClipboardState } from "../buyer-token/useReportClipboardState";
import {
  type AttributionResult,
  useSetAttributionFromClipboard,
} from "../buyer-token/useSetAttributionFromClipboard";

/** Gives the function that brings in the order of a link, or whose code was copied. It answers nothing without a code. */
export function useFindOrder(pageType: PageType) {
  const { validateBuyerToken } = useBuyerToken();
  const reportClipboardState = useReportClipboardState();
  const setAttributionFromClipboard = useSetAttributionFromClipboard();

  const { send } = useActions(() => ({
    async findOrder(linked: string | undefined): Promise<AttributionResult | undefined> {
      const buyerToken = linked ?? (await send.readClipboard());
      const found = await setAttributionFromClipboard({ buyerToken, queryLastOrder: true });
      // In the tabs there is another try, and the user sees what becomes of it.
      if (linked && !found.orderId) keepLinkedBuyerToken(linked);
      return buyerToken ? found : undefined;
    },

    async readClipboard() {
      const { hasString, content } = await getClipboardContent();
      const buyerToken = validateBuyerToken(content);
      void reportClipboardState({ buyerToken, hasClipboardPermission: hasString, pageType });
      return buyerToken;
    },
  }));
  return send.findOrder;
}
