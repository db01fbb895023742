import type { UserContentReportReason } from "@app/schema";
import { useNavigation } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { useContext } from "react";
import type { FeedbackAction, FeedbackRoute } from "@/features/feedback/sheetData";
import { DismissSheetContext } from "@/shared/components/sheets/sheetContext";

/** All else the routes find in `useFeedback`. */
interface Parameters {
  /** In place of what the sheet was opened for. */
  FeedbackReasonsSheet: { action: FeedbackAction } | undefined;
  ContentReportNonEUDetailsSheet: { reason: UserContentReportReason } | undefined;
}

export type FeedbackRoutes = {
  [Route in FeedbackRoute]: Route extends keyof Parameters ? Parameters[Route] : undefined;
};

export function useSheetNavigation() {
  const navigation = useNavigation<StackNavigationProp<FeedbackRoutes>>();
  const dismiss = useContext(DismissSheetContext);
  const goBackOrCancel = () => (navigation.canGoBack() ? navigation.goBack() : dismiss());
  return { navigate: navigation.navigate, dismiss, goBackOrCancel };
}
