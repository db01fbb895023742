/*
 * Shows one mail in a web view and, where the route names an account, lets the user submit it. The
 * mail is read again here by its id, with the token that the list passed along in the route. Its
 * HTML goes to the web view, while the raw mail goes to the submit bar. A submit that is taken
 * leads back to the screen before.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { ScreenHeader } from "@/navigation/chrome/ScreenHeader";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { useGetGmailMessage, useGetOutlookMessage } from "./useEmailMessage";
import { useSubmitEmail } from "./useSubmitEmail";
import { WebViewWithCSP } from "./WebViewWithCSP";

interface Props {
  route: {
    params: {
      emailId: string;
      /** Of the mailbox. Without it the mail can only be read. */
      accountId?: string;
      gmailAccessToken?: string | null;
      outlookAccessToken?: string | null;
    };
  };
}

const headerOptions = { title: "" };

/** A mail, to find a tracking number in it or to let Tovo look for the order. */
export function EmailPreviewScreen({ route: { params } }: Props) {
  const { emailId, accountId, gmailAccessToken, outlookAccessToken } = params;
  // Hooks can't be called conditionally, so both run on each render. The one without a token reads
  // nothing and reports neither loading nor an error, so it doesn't disturb the checks below.
  const gmail = useGetGmailMessage(emailId, gmailAccessToken);
  const outlook = useGetOutlookMessage(outlookAccessToken, emailId);
  // Outlook's result counts once its `message` is non-empty; otherwise Gmail's is used, also while
  // loading or after a failure. When neither has a mail, `rawMessage` is an empty string and the
  // submit bar is left out.
  const { message, rawMessage } = outlook.message ? outlook : gmail;
  return (
    <>
      <ScreenHeader options={headerOptions} />
      <BaseLayout screenName={PageType.EmailPreview}>
        {gmail.loading || outlook.loading ? (
          <FullscreenSpinner />
        ) : (
          <>
            {(gmail.error || outlook.error) && (
              <Text
                variant="bodyTitleLarge"
                textAlign="center"
                paddingTop="space-32"
                paddingHorizontal="screen-margin"
              >
                {t("EmailPreview.ErrorMessage")}
              </Text>
            )}
            {/* Mails are written for white paper. */}
            <Box flex={1} backgroundColor={message ? "bg-fill-fixed-light" : undefined}>
              <WebViewWithCSP source={message} />
            </Box>
            {accountId && rawMessage && (
              <SubmitBar emailId={emailId} accountId={accountId} rawEmail={rawMessage} />
            )}
          </>
        )}
      </BaseLayout>
    </>
  );
}

interface SubmitProps {
  emailId: string;
  accountId: string;
  rawEmail: string;
}

function SubmitBar({ emailId, accountId, rawEmail }: SubmitProps) {
  const navigation = useTovoNavigation();
  const insets = useSafeAreaInsets();
  // The bar has to clear the safe area or the tab bar, whichever is higher, not their sum: with 34
  // and 80, the bottom padding is 80 plus `space-12`.
  const { tabBarHeight } = useBottomTabBarContext();
  const { submitEmail, isSubmitting } = useSubmitEmail();
  const submit = async () => {
    const isTaken = await submitEmail({ messageId: emailId, accountId, rawEmail });
    // The user may have moved on while the mail was being sent, so this goes back only if the
    // screen still has focus.
    if (isTaken && navigation.isFocused()) navigation.goBack();
  };
  return (
    <Box
      paddingHorizontal="screen-margin"
      paddingTop="space-12"
      gap="space-8"
      style={{ paddingBottom: Math.max(insets.bottom, tabBarHeight) + Spacing["space-12"] }}
    >
      <Button size="l" text={t("EmailPreview.Submit")} loading={isSubmitting} onPress={submit} />
      <Text variant="caption" color="text-secondary" textAlign="center">
        {t("EmailPreview.SubmitHint")}
      </Text>
    </Box>
  );
}
