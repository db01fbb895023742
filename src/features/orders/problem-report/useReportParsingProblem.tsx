import { useApolloClient } from "@apollo/client/react";
import { TypeOfOrderTrackingFeedback as Feedback } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { OrderTrackingFeedbackDocument } from "./problemReport.generated";
import { ReportParsingProblemSheet } from "./ReportParsingProblemSheet";

interface Subject {
  type: "delivery" | "order";
  order?: { id: string };
  delivery?: { id: string; order: { id: string } | null };
}

const textOf = (name: string) => t(`OrderFirstOrderDetails.ReportParsingProblem.${name}`);

/** Whether there is something that a report could name. */
export const canReportParsingProblemBeDisplayed = ({ type, order, delivery }: Subject) =>
  !!(type === "delivery" ? delivery : order)?.id;

/** Lets the user tell that the app has read an order or a package wrongly. */
export function useReportParsingProblem(subject: Subject) {
  const client = useApolloClient();
  const showSheet = useSheet();
  const { reportEvent } = useQuillet();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const showReportParsingProblem = canReportParsingProblemBeDisplayed(subject);

  const { send } = useActions(() => {
    const { type, order, delivery } = subject;
    async function report(types: readonly Feedback[], otherText: string) {
      const comment = types.includes(Feedback.OTHER) ? otherText : "";
      if (type !== "delivery" || !delivery) {
        reportEvent({
          type: "order_tracker_feedback_received",
          objectId: extractIdFromGID(order?.id ?? ""),
          objectType: type,
          types: types.map((each) => each.toLowerCase()),
          comment,
        });
        return;
      }
      const { data } = await client.mutate({
        mutation: OrderTrackingFeedbackDocument,
        variables: { deliveryId: delivery.id, orderId: delivery.order?.id, types: [...types], comment },
      });
      if (data?.orderTrackingFeedback?.userErrors.length) throw new Error("Error in order tracking feedback");
    }

    return {
      reportParsingProblem() {
        if (!showReportParsingProblem) return;
        reportEvent({ type: "interaction", interactionType: InteractionType.ReportParsingProblemOpened });
        showSheet(
          (dismissModal) => (
            <ReportParsingProblemSheet
              onSubmit={async (types, otherText) => {
                try {
                  await report(types, otherText);
                  dismissModal();
                  showInfo(textOf("SuccessMessage"));
                } catch {
                  // What was ticked stays, for another try.
                  showErrorWithNetworkCheck();
                }
              }}
            />
          ),
          { header: { title: textOf("Title") }, avoidKeyboard: true },
        );
      },
    };
  });
  return { showReportParsingProblem, ...send };
}
