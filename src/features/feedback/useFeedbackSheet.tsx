import { Platform } from "react-native";
import { useActions } from "@/core/state/hooks";
import { useSetModalHeight } from "@/shared/components/modal/modalHeight";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { FeedbackStack } from "./sheet/FeedbackStack";
import type { FeedbackRoute, FeedbackSheetData } from "./sheetData";

interface Request {
  data: FeedbackSheetData;
  initialRoute: FeedbackRoute;
}

/** Opens the sheet in which the user hides or reports content. */
export function useFeedbackSheet() {
  const openSheet = useSheet();
  const setModalHeight = useSetModalHeight();
  const { send } = useActions(() => ({
    showSheet({ data, initialRoute }: Request) {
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
