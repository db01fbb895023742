import { NETWORK_CONSTANTS } from "@/core/endpoints";

export interface OutlookMail {
  id: string;
  sender?: { emailAddress?: { name?: string; address?: string } };
  subject?: string;
  bodyPreview?: string;
  /** An ISO date. */
  sentDateTime: string;
}

const ME = NETWORK_CONSTANTS.MICROSOFT_GRAPH_ME;
const FIELDS = "id,sender,subject,bodyPreview,sentDateTime";
const PAGE_SIZE = 20;

const read = (url: string, accessToken: string, signal?: AbortSignal) =>
  fetch(url, { signal, headers: { Authorization: `Bearer ${accessToken}` } });

/** Whose mailbox the token opens. */
export async function getOutlookAddress(accessToken: string): Promise<string | undefined> {
  const { mail, userPrincipalName } = await (await read(ME, accessToken)).json();
  return mail ?? userPrincipalName;
}

/** A page of the mailbox, the newest first, or of what fits the search text. No `emails` when it can't be read. */
export async function getOutlookMessages(
  accessToken: string,
  signal: AbortSignal,
  nextLink?: string,
  searchText?: string,
): Promise<{ emails?: OutlookMail[]; nextLink?: string }> {
  // Quotes would end the text that is searched for.
  const search = searchText ? `&$search=${encodeURIComponent(`"${searchText.replaceAll('"', " ")}"`)}` : "";
  const firstPage = `${ME}/messages?$select=${FIELDS}&$top=${PAGE_SIZE}${search}`;
  const answer = await (await read(nextLink ?? firstPage, accessToken, signal)).json();
  return { emails: answer.value, nextLink: answer["@odata.nextLink"] };
}

/** The body of a mail, or with "raw" the whole mail as it was sent. */
export async function getOutlookMessage(
  id: string,
  accessToken: string,
  signal: AbortSignal,
  form?: "raw",
): Promise<string> {
  const url = `${ME}/messages/${encodeURIComponent(id)}`;
  const response = await read(form ? `${url}/$value` : `${url}?$select=body`, accessToken, signal);
  if (!response.ok) throw new Error(`The mail could not be read: ${response.status}`);
  return form ? response.text() : ((await response.json()).body?.content ?? "");
}
