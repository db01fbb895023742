import { useQuillet } from "@/analytics/useQuillet";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { clipboard } from "@/platform/clipboard";
import { isValidCorvaneBuyerToken, isValidCorvaneShortBuyerToken } from "./buyerToken";

export const ClipboardState = {
  UNKNOWN: "UNKNOWN",
  EMPTY: "EMPTY",
  URL: "URL",
  SHORT_TOKEN: "SHORT_TOKEN",
  LONG_TOKEN: "LONG_TOKEN",
  NO_ACCESS: "NO_ACCESS",
} as const;

interface Found {
  /** That the clipboard held. */
  buyerToken?: string | null;
  /** Default true. */
  hasClipboardPermission?: boolean;
  pageType: PageType;
}

async function stateOf({ buyerToken, hasClipboardPermission = true }: Found) {
  if (!hasClipboardPermission) return ClipboardState.NO_ACCESS;
  if (isValidCorvaneShortBuyerToken(buyerToken)) return ClipboardState.SHORT_TOKEN;
  if (isValidCorvaneBuyerToken(buyerToken)) return ClipboardState.LONG_TOKEN;
  return (await clipboard.hasText()) ? ClipboardState.UNKNOWN : ClipboardState.EMPTY;
}

/** Gives the function that reports what a look at the clipboard has found. */
export function useReportClipboardState() {
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    async report(found: Found) {
      reportEvent({
        type: "clipboard_state",
        clipboardState: await stateOf(found),
        pageType: found.pageType,
      });
    },
  })).send.report;
}
