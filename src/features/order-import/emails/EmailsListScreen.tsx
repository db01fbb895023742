/*
 * Lists the mails of one mailbox under a search field. The screen holds the search text and picks
 * the Gmail or the Outlook list, each of which gets its own token and pages and hands them to one
 * shared view. That view chooses between spinner, error and rows, and sends the token along when a
 * mail is opened. A retry remounts the list, while the search text, kept above it, survives.
 */
import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useGetGmailAuthToken } from "@/features/order-import/gmail/gmailAuthToken";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { ListFooter } from "@/navigation/chrome/ListFooter";
import { ScreenHeader } from "@/navigation/chrome/ScreenHeader";
import { useNextPage } from "@/navigation/chrome/useNextPage";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { EmailListItem } from "./EmailListItem";
import { EmailsListViewSearchBar } from "./EmailsListViewSearchBar";
import type { Mailbox } from "./mailboxes";
import type { useEmailPages } from "./useEmailPages";
import { useGetGmailEmailList } from "./useGetGmailEmailList";
import { useGetOutlookEmailList } from "./useGetOutlookEmailList";

/** The mails of a connected mailbox, read by the phone itself. */
export function EmailsListScreen({ route: { params } }: { route: { params: { mailbox: Mailbox } } }) {
  const { mailbox } = params;
  const [query, setQuery] = useState("");
  // Serves as the list's `key`. Going from 0 to 1 makes React drop the old list with the state of
  // its hooks and mount a new one, which starts reading from the first page.
  const [attempt, setAttempt] = useState(0);
  // The providers need different hooks, so each has a component of its own. Choosing between hooks
  // inside one component would break React's rule that they run in the same order.
  const MailList = mailbox.isGmail ? GmailList : OutlookList;
  return (
    <>
      <ScreenHeader options={{ title: mailbox.email }} />
      <BaseLayout screenName={PageType.AddDelivery}>
        <EmailsListViewSearchBar onTextChange={setQuery} />
        <Box flex={1}>
          {/* Another attempt may have to let the user sign in again. */}
          <MailList
            key={attempt}
            mailbox={mailbox}
            query={query}
            onRetry={() => setAttempt((last) => last + 1)}
          />
        </Box>
      </BaseLayout>
    </>
  );
}

interface ListProps {
  mailbox: Mailbox;
  query: string;
  onRetry: () => void;
}

function GmailList({ mailbox, query, onRetry }: ListProps) {
  const { token, loading } = useGetGmailAuthToken(mailbox.email);
  // Without a token this hook has nothing to read and reports `loading` as false. The token's own
  // `loading` is therefore added below, or the error view would show while the token is still on
  // its way.
  const list = useGetGmailEmailList({ query, accessToken: token });
  return (
    <EmailsListView
      {...list}
      loading={loading || list.loading}
      mailbox={mailbox}
      tokens={{ gmailAccessToken: token }}
      onRetry={onRetry}
    />
  );
}

function OutlookList({ mailbox, query, onRetry }: ListProps) {
  const { outlookAccessToken, ...list } = useGetOutlookEmailList({ accountEmail: mailbox.email, query });
  return <EmailsListView {...list} mailbox={mailbox} tokens={{ outlookAccessToken }} onRetry={onRetry} />;
}

interface ViewProps extends ReturnType<typeof useEmailPages> {
  mailbox: Mailbox;
  /** What a mail is opened with. */
  tokens: { gmailAccessToken?: string | null; outlookAccessToken?: string };
  onRetry: () => void;
}

/**
 * `error` isn't needed here: in `useEmailPages` a failed first page leaves `emails` undefined,
 * which ends in the error view, and a failed later page keeps the mails already shown.
 */
function EmailsListView({ emails, loading, canFetchMore, fetchMore, mailbox, tokens, onRetry }: ViewProps) {
  const navigation = useTovoNavigation();
  const nextPage = useNextPage(fetchMore);
  const { send } = useActions(() => ({
    // The mailbox's id goes along as `accountId`, without which the preview has no submit bar.
    open: (emailId: string) =>
      navigation.navigate("EmailPreview", { emailId, accountId: mailbox.id, ...tokens }),
  }));
  // What was found before stays until there is something else.
  if (!emails) {
    // An empty array is truthy and doesn't come here; it gets the list's own empty view.
    return loading ? (
      <FullscreenSpinner />
    ) : (
      <QueryErrorView
        title={t("EmailsList.Error.Title")}
        description={t("EmailsList.Error.Description")}
        refetch={onRetry}
      />
    );
  }
  return (
    <RecyclingList
      data={emails}
      keyExtractor={({ id }) => id}
      estimatedItemSize={84}
      renderItem={({ item }) => <EmailListItem item={item} onPress={send.open} />}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onEndReached={nextPage.reachEnd}
      onEndReachedThreshold={1}
      ListEmptyComponent={
        <ErrorView
          paddingTop="space-48"
          title={t("EmailsList.Empty.Title")}
          description={t("EmailsList.Empty.Description")}
        />
      }
      ListFooterComponent={
        <ListFooter hasNextPage={canFetchMore} isEmpty={!emails.length} nextPage={nextPage} />
      }
    />
  );
}
