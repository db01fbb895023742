/*
 * Shows a text link that offers automatic import and reports to analytics both that it was
 * displayed and that it was tapped. The caller decides through its callback where a tap leads.
 */
import { useEffect } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { TextButton } from "@/shared/components/small-views/TextButton";

/** For who would rather have packages come by themselves. */
export function AddPackageAutoImportContainer({ onAutoImport }: { onAutoImport: () => void }) {
  const { reportEvent } = useQuillet();
  // Reporting from an effect ties the event to the link being mounted, not to each render. A new
  // identity of reportEvent would run it again.
  useEffect(() => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.ProgressiveOnboardingAutoImportAddDeliveryDisplayed,
      pageType: PageType.AddDelivery,
      isSystemEvent: true,
    });
  }, [reportEvent]);

  const text = t("ProgressiveOnboarding.UpsellWarning.SignUpAddDelivery");
  return (
    <TextButton
      testID="auto-import-text-button"
      accessibilityLabel={text}
      textAlign="center"
      containerProps={{ justifyContent: "center" }}
      onPress={() => {
        // The tap is reported before the callback runs, since that may take the user to another
        // screen.
        reportEvent({
          type: "interaction",
          interactionType: InteractionType.ProgressiveOnboardingAutoImportAddDeliveryTapped,
          pageType: PageType.AddDelivery,
          actionIntention: "confirm",
          actionType: "tap",
        });
        onAutoImport();
      }}
    >
      {text}
    </TextButton>
  );
}
