/*
 * Reads a single mail from Gmail or Outlook into React state. Both hooks share one effect and
 * differ only in the reader they give it. A new id or token, or an unmount, aborts the read under
 * way, and its late result is ignored.
 */
import { useEffect, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { getOutlookMessage } from "@/features/order-import/outlook/outlookMail";
import { getGmailMessage } from "./gmailMail";

interface Mail {
  /** The body, as HTML. */
  message: string;
  /** The whole mail, as it was sent. */
  rawMessage: string;
}
type ReadMail = (id: string, accessToken: string, signal: AbortSignal) => Promise<Mail>;

const EMPTY: Mail = { message: "", rawMessage: "" };

const readOutlookMail: ReadMail = async (id, accessToken, signal) => {
  // Both forms are asked for at once, and if either request fails the whole read fails.
  const [message, rawMessage] = await Promise.all([
    getOutlookMessage(id, accessToken, signal),
    getOutlookMessage(id, accessToken, signal, "raw"),
  ]);
  if (!message) throw new Error("The mail has no text");
  return { message, rawMessage };
};

/** A mail as its provider has it. Without a token nothing is read, and that is no error. */
function useMail(readMail: ReadMail, emailId: string, accessToken: string | null | undefined) {
  // With a token, `loading` is true from the first render, before the effect has run, so that no
  // empty mail flashes up.
  const [state, setState] = useState({ ...EMPTY, loading: !!accessToken, error: false });
  useEffect(() => {
    if (!accessToken) return;
    const leaving = new AbortController();
    const { signal } = leaving;
    setState({ ...EMPTY, loading: true, error: false });
    readMail(emailId, accessToken, signal).then(
      (mail) => {
        if (!signal.aborted) setState({ ...mail, loading: false, error: false });
      },
      (error) => {
        // An abort can reject the read too, and that is no failure to report.
        if (signal.aborted) return;
        bugsnag.warn(error);
        setState({ ...EMPTY, loading: false, error: true });
      },
    );
    return () => leaving.abort();
  }, [readMail, emailId, accessToken]);
  return state;
}

export const useGetGmailMessage = (emailId: string, accessToken: string | null | undefined) =>
  useMail(getGmailMessage, emailId, accessToken);

/**
 * The token comes first here but second in the Gmail hook. Both can be strings, so the compiler
 * may not notice a swap.
 */
export const useGetOutlookMessage = (outlookAccessToken: string | null | undefined, emailId: string) =>
  useMail(readOutlookMail, emailId, outlookAccessToken);
