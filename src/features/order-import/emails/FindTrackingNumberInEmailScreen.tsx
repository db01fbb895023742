/*
 * Offers the user's mailboxes to choose from and opens the mail list of the one pressed. The
 * accounts come from a query or from the session and pass through `mailboxesOf` before they are
 * shown.
 */
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { AccountsDocument } from "@/features/order-import/mailboxes/accounts.generated";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { useAuthentication } from "@/network/session/authentication";
import { Spacing } from "@/shared/components/theme/sizes";
import { mailboxesOf } from "./mailboxes";
import { SelectEmailView } from "./SelectEmailView";

/** Asks which mailbox to look in. */
export function FindTrackingNumberInEmailScreen() {
  const navigation = useTovoNavigation();
  // The session's accounts stand in until the query has answered, or for good if it fails. With
  // neither there, the list of mailboxes is empty.
  const { accounts } = useAuthentication();
  // The pictures may come later, or not at all.
  const { data } = useQuery(AccountsDocument, { useDefaultErrorHandling: false });
  return (
    <ScrollableLayout
      screenName={PageType.AddDelivery}
      headerOptions={{ title: t("Deliveries.FeedbackLoop.Title") }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"] }}
    >
      <SelectEmailView
        accounts={mailboxesOf(data?.accounts ?? accounts.value ?? [])}
        onSelect={(mailbox) => navigation.navigate("EmailsList", { mailbox })}
      />
    </ScrollableLayout>
  );
}
