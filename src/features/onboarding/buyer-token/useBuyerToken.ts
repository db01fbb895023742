import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { buyerTokenKindOf, isValidCorvaneBuyerToken } from "./buyerToken";
import { takeFromClipboard } from "./clipboardToken";

/** Looks for a buyer token in what was copied. */
export function useBuyerToken() {
  const { reportEvent } = useQuillet();
  const { send } = useActions(() => ({
    /** Somebody may have copied only a part of it. */
    reportInvalidCorvaneBuyerToken(text: unknown) {
      const kind = buyerTokenKindOf(text);
      if (!kind || (text as string).length >= kind.minimum) return;
      reportEvent({
        type: "interaction",
        interactionType: kind.isShort
          ? InteractionType.OSPAttributionTokenTooShortAs
          : InteractionType.OSPAttributionTokenTooShortA,
        pageType: PageType.OSPGetStarted,
      });
    },

    /** Answers a text that is a token, and then empties the clipboard. */
    validateBuyerToken(text: unknown): string | undefined {
      if (isValidCorvaneBuyerToken(text)) {
        takeFromClipboard(text);
        return text;
      }
      send.reportInvalidCorvaneBuyerToken(text);
      return undefined;
    },

    getBuyerToken: async (text?: string | null) => (text ? send.validateBuyerToken(text) : null),
  }));
  return send;
}
