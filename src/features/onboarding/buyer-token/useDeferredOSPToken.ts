import { useSetAttribution } from "@/analytics/attribution/setAttribution";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { clipboard } from "@/platform/clipboard";
import { attributionOfToken, organicAttribution } from "./attribution";
import { deferClipboard, endDeferral } from "./clipboardToken";
import { getClipboardContent } from "./getClipboardContent";
import { useBuyerToken } from "./useBuyerToken";
import { useCreateBuyerToken } from "./useCreateBuyerToken";
import { useReportClipboardState } from "./useReportClipboardState";

/** Two looks at once would both find the flag, and the second an empty clipboard. */
let isReading = false;

/** Puts off the look for an order's buyer token in the clipboard until the user is inside the app. */
export function useDeferredOSPToken({ pageType }: { pageType: PageType }) {
  const { reportEvent } = useQuillet();
  const { setAttribution } = useSetAttribution();
  const { validateBuyerToken } = useBuyerToken();
  const { createBuyerToken } = useCreateBuyerToken();
  const reportClipboardState = useReportClipboardState();

  const { send } = useActions(() => ({
    async deferOSPToken(interactionValue: string) {
      if (!(await clipboard.hasText())) return setAttribution(organicAttribution);
      const interactionType = InteractionType.UserHasCliboardContent;
      reportEvent({ type: "interaction", pageType, interactionType, interactionValue });
      void deferClipboard();
    },

    async readDeferredOSPToken() {
      if (isReading) return;
      isReading = true;
      try {
        if (await endDeferral()) await send.read();
      } catch {
        // The user did not ask for anything.
      } finally {
        isReading = false;
      }
    },

    async read() {
      const { hasString, content } = await getClipboardContent();
      const buyerToken = hasString ? validateBuyerToken(content) : undefined;
      const result = buyerToken && (await createBuyerToken(buyerToken));
      await setAttribution(buyerToken && result ? attributionOfToken(buyerToken) : organicAttribution);
      await reportClipboardState({ buyerToken, hasClipboardPermission: hasString, pageType });
    },
  }));
  return send;
}
