/*
 * Opens the report form and deals with its answer. A reason with an external form only opens a
 * link; any other is sent with a picture of the mini, after which the user sees either thanks or
 * an error. The info sheet stays open under the form, and its closing is handed to the feedback
 * sheet.
 */
import type { MiniReportingReasonEnum } from "@app/schema";
import { useActions } from "@/core/state/hooks";
import { stripRemoteMiniAppPrefix } from "@/features/minis/storageKeys";
import { useMutation } from "@/network/hooks/useMutation";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import type { MiniEntryPointParams } from "@/shop/minis/miniAppParams";
import { MiniContentReportDocument } from "./contentReport.generated";
import { externallyHandledReasons, ReportContentForm } from "./ReportContentForm";
import { type MiniAppRef, useMiniScreenshot } from "./useMiniScreenshot";
import { useReportFeedbackSheet } from "./useReportFeedbackSheet";

interface Reported {
  handle: string;
  entryPointParams?: MiniEntryPointParams;
  /** Without it the report has no picture. */
  miniAppRef?: MiniAppRef;
  closeMiniAppInfoSheet: () => void;
}

/** Gives what lets the user report what a mini shows. */
export function useReportContentSheet({
  handle,
  entryPointParams = {},
  miniAppRef,
  closeMiniAppInfoSheet,
}: Reported) {
  const showSheet = useSheet({ forceMaxHeightToSafeArea: true });
  const showFeedback = useReportFeedbackSheet({ onClose: closeMiniAppInfoSheet });
  const openInAppLink = useOpenInAppLink();
  const capture = useMiniScreenshot(miniAppRef);
  const [send] = useMutation(MiniContentReportDocument);
  const { showError } = useToast();

  const report = async (reason: MiniReportingReasonEnum) => {
    const link = externallyHandledReasons[reason];
    // Returns before the capture, so neither a picture nor a report leaves the phone.
    if (link) return openInAppLink(link);
    const miniHandle = stripRemoteMiniAppPrefix(handle);
    // An order goes before a product, and a product before rezeGID. With || an empty id is skipped
    // as well.
    const { orderGID, productGID, rezeGID, externalID } = entryPointParams;
    // What the mini was showing, as far as it is known.
    const scopedEntityId = orderGID || productGID || rezeGID;
    // Waited for because the report carries the picture's address, or "" if there is none.
    const screenshotUrl = await capture({ miniHandle, scopedEntityId });
    // A rejected request becomes undefined, so it ends in the same error as an answer without a
    // payload or with userErrors.
    const answer = await send({
      variables: { miniHandle, reason, scopedEntityId, externalId: externalID, screenshotUrl },
    }).catch(() => undefined);
    const payload = answer?.data?.miniContentReportCreate;
    if (!payload || payload.userErrors.length > 0) showError();
    else showFeedback();
  };

  return useActions(() => ({
    open() {
      showSheet((dismiss) => (
        <ReportContentForm
          onCancel={() => dismiss()}
          onSubmitReport={(reason) => {
            // The report starts only if dismiss() gives a truthy answer, so a press that closes
            // nothing sends nothing.
            if (dismiss()) void report(reason);
          }}
        />
      ));
    },
  })).send.open;
}
