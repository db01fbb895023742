import { Platform } from "react-native";
import { useActions } from "@/core/state/hooks";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { useSetModalHeight } from "@/shared/components/modal/modalHeight";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import type { FeedbackRoute, FeedbackSheetData } from "./sheetData";

// Most sessions never see it.
const getFeedbackStack = lazyScreen(() => import("./sheet/FeedbackStack"), "FeedbackStack");

interface Request {
  data: FeedbackSheetData;
  initialRoute: FeedbackRoute;
}

/** Opens the sheet in which the user hides or reports content. */
export function useFeedbackSheet() {
  const openSheet = useSheet();
  const setModalHeight = useSetModalHeight();
  const { hideToast } = useToast();
  const { send } = useActions(() => ({
    showSheet({ data, initialRoute }: Request) {
      // The thanks for hiding something would lie over the row that shows it again.
      hideToast();
      const FeedbackStack = getFeedbackStack();
      openSheet(
        (dismiss) => <FeedbackStack data={data} initialRoute={initialRoute} dismissModal={dismiss} />,
        {
          // The routes say how high the sheet is, and fill it.
          useContentHeightFromContext: true,
          contentsStyle: { flexGrow: 1 },
          avoidKeyboardWithScrollableContent: Platform.OS === "ios",
          // The next sheet is as high as its own content.
          onDismiss: () => setModalHeight(0),
        },
      );
    },
  }));
  return send;
}
