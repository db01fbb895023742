import { ScrollView } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { Header } from "@/shared/components/header/Header";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useDeleteAccountWithVerification } from "./useDeleteAccountWithVerification";

const swallow = () => true;

/** The account is deleted. All that is left is to close the page, which signs the user out. */
export function DeleteAccountConfirmationScreen() {
  const { handleSignOut } = useDeleteAccountWithVerification();
  useBackHandler(swallow);

  return (
    <BaseLayout screenName={PageType.AccountSettings} renderAfterInteraction={false}>
      <Header
        modal
        backgroundColor="bg-fill"
        right={[
          {
            icon: "cross",
            color: "text",
            accessibilityLabel: t("Header.CloseA11yLabel"),
            testID: "DELETE_ACCOUNT_CONFIRMATION_CLOSE",
            onPress: handleSignOut,
          },
        ]}
      />
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: "center" }}>
        <VStack gap="space-12" padding="screen-margin" testID="DELETE_ACCOUNT_CONFIRMATION_TITLE">
          <Text variant="headerBold" accessibilityRole="header">
            {t("Account.AccountDeletion.ConfirmationScreen.RequestSuccess")}
          </Text>
          <Text variant="bodyLarge" color="text-secondary">
            {t("Account.AccountDeletion.ConfirmationScreen.RequestSubheader")}
          </Text>
        </VStack>
      </ScrollView>
    </BaseLayout>
  );
}
