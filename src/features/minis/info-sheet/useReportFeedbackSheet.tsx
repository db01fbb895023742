import { WEB_SITES } from "@/core/endpoints";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { ActionableSheet } from "@/shared/components/sheets/ActionableSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";

/** Gives what thanks for a report. */
export function useReportFeedbackSheet({ onClose }: { onClose: () => void }) {
  const showSheet = useSheet();
  const openInAppLink = useOpenInAppLink();
  return useActions(() => ({
    show() {
      const link = t("MinisPlatform.SDK.ContentModeration.Report.PolicyLink");
      const tovoPoliciesLink = (
        <PressableText
          variant="bodySmall"
          color="text-brand"
          accessibilityLabel={link}
          onPress={() => void openInAppLink(`${WEB_SITES.app}/legal-and-policies`)}
        >
          {link}
        </PressableText>
      );
      showSheet(
        (dismiss) => (
          <ActionableSheet
            dismissCta={{
              variant: "borderless",
              text: t("Modals.Close"),
              accessibilityLabel: t("Modals.CloseButtonA11yLabel"),
              onPress: () => dismiss(),
            }}
          >
            <Text variant="sectionTitle" accessibilityRole="header" paddingBottom="space-12">
              {t("MinisPlatform.SDK.ContentModeration.Report.FeedbackTitle")}
            </Text>
            <Text variant="bodySmall" paddingBottom="space-24">
              {i18nWithReact("MinisPlatform.SDK.ContentModeration.Report.FeedbackMessage", {
                tovoPoliciesLink,
              })}
            </Text>
          </ActionableSheet>
        ),
        { onDismiss: onClose },
      );
    },
  })).send.show;
}
