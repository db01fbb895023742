import { useEffect } from "react";
import type { AppEventFields } from "@/analytics/events";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { ActionableSheet } from "@/shared/components/sheets/ActionableSheet";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import type { TermsUpdate } from "./termsUpdate";
import { withLinks } from "./withLinks";

interface Props {
  update: TermsUpdate;
  onDismiss: () => void;
}

const browserOptions = {
  animated: true,
  modalEnabled: true,
  modalPresentationStyle: "fullScreen",
} as const;

/** Tells the user that the terms have changed, with links to them. */
export function TermsUpdateSheet({ update: { title, body, links, cta }, onDismiss }: Props) {
  const { reportEvent, page } = useQuillet();
  const openInAppLink = useOpenInAppLink({ inAppBrowserOptions: browserOptions });
  const { send } = useActions(() => ({
    report: (interaction: AppEventFields["interaction"]) =>
      reportEvent({
        type: "interaction",
        pageType: page.getPageType(),
        uiComponentId: "TermsOfServiceAndPrivacyPolicySheet",
        uiComponentDescription: "Update on Terms of Service and Privacy Policy",
        ...interaction,
      }),
  }));

  useEffect(() => send.report({ interactionType: InteractionType.BottomSheetImpressionsViewed }), [send]);

  const confirm = () => {
    send.report({
      interactionType: InteractionType.BottomSheetTapped,
      actionIntention: "confirm",
      actionType: "tap",
    });
    onDismiss();
  };
  const open = (url: string) => {
    send.report({
      interactionType: InteractionType.BottomSheetNavigationLink,
      actionIntention: "forward/next",
      actionType: "tap",
      interactionValue: url,
    });
    void openInAppLink(url);
  };

  return (
    <ActionableSheet
      testID="TermsOfServiceAndPrivacyPolicy"
      cta={{
        text: cta ?? t("Home.TermsOfServiceAndPrivacyPolicy.defaultCTA"),
        accessibilityLabel: t("Home.TermsOfServiceAndPrivacyPolicy.CTAA11yLabel"),
        onPress: confirm,
      }}
    >
      <Box paddingBottom="space-24">
        {!!title && (
          <Text variant="headerNormal" accessibilityRole="header">
            {title}
          </Text>
        )}
        <Text color="text-secondary" paddingTop="space-12">
          {withLinks(body, links).map((piece) =>
            typeof piece === "string" ? (
              piece
            ) : (
              <PressableText
                key={piece.token}
                color="text-secondary"
                style={{ textDecorationLine: "underline" }}
                onPress={() => open(piece.url)}
              >
                {piece.text}
              </PressableText>
            ),
          )}
        </Text>
      </Box>
    </ActionableSheet>
  );
}
