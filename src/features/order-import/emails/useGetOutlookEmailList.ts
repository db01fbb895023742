import { useEffect, useMemo, useState } from "react";
import { getOutlookMessages, type OutlookMail } from "@/features/order-import/outlook/outlookMail";
import { useGetOutlookAccessToken } from "@/features/order-import/outlook/useGetOutlookAccessToken";
import { type EmailItem, type ReadPage, useEmailPages } from "./useEmailPages";

const MIN_SEARCH_TEXT = 3;

/** The mails of an Outlook mailbox. A search text of one or two characters leaves them as they are. */
export function useGetOutlookEmailList({
  accountEmail,
  query = "",
}: {
  accountEmail: string;
  query?: string;
}) {
  const { token, isOpening } = useToken(accountEmail);
  const [searchText, setSearchText] = useState("");
  const isSearched = !query || query.length >= MIN_SEARCH_TEXT;
  if (isSearched && query !== searchText) setSearchText(query);

  const readPage = useMemo(
    (): ReadPage | undefined =>
      token ? (signal, next) => readMails(token, signal, next, searchText) : undefined,
    [token, searchText],
  );
  const list = useEmailPages(readPage);
  return { ...list, loading: isOpening || list.loading, outlookAccessToken: token };
}

function useToken(email: string) {
  const getToken = useGetOutlookAccessToken();
  const [state, setState] = useState<{ token?: string; isOpening: boolean }>({ isOpening: true });
  useEffect(() => {
    let isWanted = true;
    setState({ isOpening: true });
    void getToken(email).then((token) => {
      if (isWanted) setState({ token: token ?? undefined, isOpening: false });
    });
    return () => {
      isWanted = false;
    };
  }, [email, getToken]);
  return state;
}

async function readMails(token: string, signal: AbortSignal, next: string | undefined, searchText: string) {
  const { emails, nextLink } = await getOutlookMessages(token, signal, next, searchText);
  if (!emails) throw new Error("The mailbox could not be read");
  return { emails: emails.map(toItem), next: nextLink };
}

const toItem = ({ id, sender, subject, bodyPreview, sentDateTime }: OutlookMail): EmailItem => ({
  id,
  sender: sender?.emailAddress?.name || sender?.emailAddress?.address || "",
  subject: subject ?? "",
  preview: bodyPreview ?? "",
  date: String(Date.parse(sentDateTime)),
});
