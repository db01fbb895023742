import { useActions } from "@/core/state/hooks";
import { FeedbackAction, feedbackItemOf } from "@/features/feedback/sheetData";
import { useFeedbackSheet } from "@/features/feedback/useFeedbackSheet";

interface Options {
  rezeId: string;
  rezeName: string;
  rezeWebsiteUrl?: string | null;
}

/** Lets the user say what is wrong with a store. */
export function useReportReasonsSheet({ rezeId, rezeName, rezeWebsiteUrl }: Options) {
  const feedback = useFeedbackSheet();
  return useActions(() => ({
    showSheet: () =>
      feedback.showSheet({
        data: {
          item: feedbackItemOf({ id: rezeId, name: rezeName, websiteUrl: rezeWebsiteUrl }),
          action: FeedbackAction.REPORT,
        },
        initialRoute: "FeedbackReasonsSheet",
      }),
  })).send;
}
