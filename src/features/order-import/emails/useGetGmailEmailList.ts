import { useMemo } from "react";
import { getGmailMessages } from "./gmailMail";
import { type ReadPage, useEmailPages } from "./useEmailPages";

interface Search {
  /** The whole mailbox without one. */
  query?: string;
  accessToken: string | null | undefined;
}

/** The mails of a Gmail mailbox. */
export function useGetGmailEmailList({ query, accessToken }: Search) {
  const readPage = useMemo(
    (): ReadPage | undefined =>
      accessToken ? (signal, next) => getGmailMessages(accessToken, signal, next, query) : undefined,
    [accessToken, query],
  );
  return useEmailPages(readPage);
}
