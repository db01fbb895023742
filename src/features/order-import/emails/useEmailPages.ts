import { uniqBy } from "es-toolkit/array/uniqBy";
import { useCallback, useEffect, useRef, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import type { FetchNextPage } from "@/navigation/chrome/useNextPage";

export interface EmailItem {
  /** The mail provider's. */
  id: string;
  sender: string;
  subject: string;
  preview: string;
  /** Milliseconds since 1970, as text. */
  date: string;
}

interface Page {
  emails: readonly EmailItem[];
  /** What the next page is asked for with. */
  next?: string;
}
export type ReadPage = (signal: AbortSignal, next?: string) => Promise<Page>;

interface Shown {
  readPage?: ReadPage;
  emails?: readonly EmailItem[];
  hasNextPage: boolean;
  error: boolean;
}
const NOTHING: Shown = { hasNextPage: false, error: false };

/**
 * The mails that `readPage` gives, page by page. Another one begins anew: its first page takes the place of what is
 * shown, and what the one before still brings is dropped. Without one there is nothing to read.
 */
export function useEmailPages(readPage: ReadPage | undefined) {
  const [shown, setShown] = useState(NOTHING);
  const readNext = useRef<FetchNextPage>(undefined);

  useEffect(() => {
    if (!readPage) return;
    const leaving = new AbortController();
    const { signal } = leaving;
    let next: string | undefined;
    let hasFirst = false;
    let isReading = false;

    const read = async () => {
      if (isReading || (hasFirst && !next)) return;
      isReading = true;
      try {
        const page = await readPage(signal, next);
        if (signal.aborted) return;
        const isFirst = !hasFirst;
        hasFirst = true;
        next = page.next;
        setShown(({ emails = [] }) => ({
          readPage,
          // A mail that has just come pushes another on to the next page, where it stands once more.
          emails: isFirst ? page.emails : uniqBy([...emails, ...page.emails], ({ id }) => id),
          hasNextPage: !!page.next,
          error: false,
        }));
        return true;
      } catch (error) {
        if (signal.aborted) return;
        bugsnag.warn(error);
        // The pages that are there stay; those of another search would pass for this one's.
        setShown((last) => ({ ...(hasFirst ? last : NOTHING), readPage, error: true }));
        return false;
      } finally {
        isReading = false;
      }
    };
    readNext.current = read;
    void read();
    return () => leaving.abort();
  }, [readPage]);

  const isCurrent = shown.readPage === readPage;
  return {
    emails: readPage && shown.emails,
    loading: !!readPage && !isCurrent,
    error: isCurrent && shown.error,
    canFetchMore: isCurrent && shown.hasNextPage,
    fetchMore: useCallback(async () => readNext.current?.(), []),
  };
}
