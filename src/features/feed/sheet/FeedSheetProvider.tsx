import { type ReactNode, useEffect, useRef } from "react";
import { useActions } from "@/core/state/hooks";
import { InSheetProvider } from "@/shared/components/sheets/InSheetProvider";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { FeedSheet } from "./FeedSheet";
import { FeedSheetContext, type FeedSheetRequest } from "./feedSheetContext";

/** Around the screens whose products open a sheet with a feed about them. */
export function FeedSheetProvider({ children }: { children: ReactNode }) {
  // What the user opens in the sheet shows on the screen below it.
  const openSheet = useSheet({ dismissOnNavigation: true });
  const dismiss = useRef<() => void>(undefined);

  const { send } = useActions(() => ({
    showSheet({ options, highlightedProduct }: FeedSheetRequest) {
      dismiss.current?.();
      dismiss.current = openSheet(
        () => (
          <InSheetProvider>
            <FeedSheet queryOptions={options} highlightedProduct={highlightedProduct} />
          </InSheetProvider>
        ),
        { backgroundColor: "bg-fill", cardPaddingBottom: "space-0" },
      );
    },
    handleDismiss: () => dismiss.current?.(),
  }));
  useEffect(() => send.handleDismiss, [send]);

  return <FeedSheetContext value={send}>{children}</FeedSheetContext>;
}
