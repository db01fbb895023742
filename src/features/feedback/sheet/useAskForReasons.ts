import { useFeedback } from "./feedbackFlow";
import { useSheetNavigation } from "./routes";

/** For rows that lead on to the reasons. */
export function useAskForReasons() {
  const { send } = useFeedback();
  const { navigate } = useSheetNavigation();
  return (action: "HIDE" | "REPORT") => {
    send.reportPress(action);
    navigate("FeedbackReasonsSheet", { action });
  };
}
