import { useApolloClient } from "@apollo/client/react";
import { ReportedReviewReasonTypeEnum as Reason } from "@app/schema";
import { useState } from "react";
import { WEB_SITES } from "@/core/endpoints";
import { textNameOf } from "@/core/format/textNameOf";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { ActionableSheet } from "@/shared/components/sheets/ActionableSheet";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import {
  type ReviewedEntity,
  ReviewsUIComponent,
  useReportAndPerformInteraction,
} from "@/shop/reviews/componentReports";
import { ReviewReportDocument } from "./report.generated";

const HELP = `${WEB_SITES.helpCenter}/tovo/shopping/review-a-product-that-you-purchased-through-tovo`;

/** Gives what opens the menu of a review, from which it can be reported. Without an entity nothing is counted. */
export function useReviewItemOptions(entity?: ReviewedEntity) {
  const client = useApolloClient();
  const showSheet = useSheet({ forceMaxHeightToSafeArea: true });
  const showListSheet = useListSheet();
  const { showError } = useToast();
  const reportInteraction = useReportAndPerformInteraction();
  const openInAppLink = useOpenInAppLink();
  const note = (component: ReviewsUIComponent) => entity && reportInteraction(entity, component);

  const thank = () =>
    showSheet((dismiss) => (
      <ActionableSheet dismissCta={{ text: t("Modals.Close"), variant: "borderless", onPress: dismiss }}>
        <Text variant="subtitle">{t("Reviews.Reporting.SuccessBottomSheet.Title")}</Text>
        <Text variant="bodySmall" marginVertical="space-24">
          {i18nWithReact("Reviews.Reporting.SuccessBottomSheet.Body", {
            tovoPoliciesLink: (
              <Text
                variant="bodySmall"
                color="text-brand"
                accessibilityRole="link"
                onPress={() => void openInAppLink(HELP)}
              >
                {t("Reviews.Reporting.SuccessBottomSheet.PolicyLink")}
              </Text>
            ),
          })}
        </Text>
      </ActionableSheet>
    ));

  async function send(versionId: string, reason: Reason) {
    try {
      const { data } = await client.mutate({
        mutation: ReviewReportDocument,
        variables: { input: { versionId, reason } },
      });
      const { productReview, userErrors } = data?.productReviewReport ?? {};
      if (userErrors?.length || !productReview?.reportedByMe) throw new Error(userErrors?.[0]?.message);
      thank();
    } catch {
      showError(t("Reviews.ReportingReviewError"));
    }
  }

  const openReport = (versionId: string) => {
    note(ReviewsUIComponent.ReportReviewButton);
    showSheet(
      (dismiss) => (
        <ReviewReportingForm
          onOptionChange={() => note(ReviewsUIComponent.ReviewsReportOptionsChange)}
          onCancel={() => {
            note(ReviewsUIComponent.ReviewsReportCancelReport);
            dismiss();
          }}
          onSubmitReport={(reason) => {
            note(ReviewsUIComponent.ReviewsReportSubmitReport);
            dismiss();
            void send(versionId, reason);
          }}
        />
      ),
      { header: { title: t("Reviews.DisplayPage.reportReview") } },
    );
  };

  return (versionId: string) =>
    showListSheet(
      [
        {
          text: t("Reviews.DisplayPage.reportReview"),
          color: "text-critical",
          iconName: "exclamation-circle",
          iconColor: "text-critical",
          onPress: () => openReport(versionId),
        },
      ],
      { header: { title: t("Reviews.DisplayPage.moreOptions") } },
    );
}

const reasons = Object.values(Reason).filter((reason) => reason !== Reason.NO_REASON);

interface FormProps {
  onOptionChange: () => void;
  onCancel: () => void;
  onSubmitReport: (reason: Reason) => void;
}

function ReviewReportingForm({ onOptionChange, onCancel, onSubmitReport }: FormProps) {
  const [chosen, setChosen] = useState<Reason>();
  return (
    <ActionableSheet
      paddingTop="space-0"
      cta={{
        text: t("Reviews.Reporting.Submit"),
        onPress: () => onSubmitReport(chosen ?? Reason.NO_REASON),
      }}
      dismissCta={{ text: t("Reviews.Reporting.Cancel"), variant: "borderless", onPress: onCancel }}
    >
      {reasons.map((reason) => (
        <SelectorRow
          key={reason}
          label={t(`Reviews.Reporting.Reasons.${textNameOf(reason)}`)}
          selected={reason === chosen}
          onPress={() => {
            if (reason === chosen) return;
            setChosen(reason);
            onOptionChange();
          }}
        />
      ))}
    </ActionableSheet>
  );
}
