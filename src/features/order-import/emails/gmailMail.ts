import { unescape as decodeEntities } from "es-toolkit/string/unescape";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import type { EmailItem } from "./useEmailPages";

interface Part {
  mimeType?: string;
  body?: { data?: string };
  parts?: readonly Part[];
}
interface Message {
  id: string;
  snippet?: string;
  internalDate?: string;
  payload?: Part & { headers?: readonly { name: string; value: string }[] };
  /** In the raw form only. */
  raw?: string;
}

const MESSAGES = NETWORK_CONSTANTS.GMAIL_API_URL;
const PAGE_SIZE = 20;

async function read<Answer>(path: string, accessToken: string, signal: AbortSignal) {
  const response = await fetch(`${MESSAGES}${path}`, {
    signal,
    headers: { Authorization: `Bearer ${accessToken}`, Accept: "application/json" },
  });
  return (await response.json()) as Answer & { error?: { message?: string } };
}

/** For what must be there: an expired token would make a mailbox look empty. */
async function readOrFail<Answer>(...request: Parameters<typeof read>) {
  const answer = await read<Answer>(...request);
  if (answer.error) throw new Error(`The mailbox could not be read: ${answer.error.message}`);
  return answer;
}

/** A page of the mailbox, the newest first, or of what fits the search text. */
export async function getGmailMessages(
  accessToken: string,
  signal: AbortSignal,
  pageToken?: string,
  searchText = "",
) {
  const search = encodeURIComponent(`-{in:chats in:drafts} ${searchText}`);
  const page = pageToken ? `&pageToken=${encodeURIComponent(pageToken)}` : "";
  const { messages = [], nextPageToken } = await readOrFail<{
    messages?: readonly { id: string }[];
    nextPageToken?: string;
  }>(`?q=${search}${page}&maxResults=${PAGE_SIZE}`, accessToken, signal);
  const emails = await Promise.all(
    messages.map(async ({ id }) => toItem({ ...(await read<Message>(`/${id}`, accessToken, signal)), id })),
  );
  return { emails, next: nextPageToken };
}

function toItem({ id, snippet, internalDate = "", payload }: Message): EmailItem {
  const header = (name: string) => payload?.headers?.find((each) => each.name === name)?.value;
  const sender = header("From");
  return {
    id,
    sender: sender ? nameOf(sender) : t("EmailsList.Unknown"),
    subject: header("Subject") ?? t("EmailsList.Unknown"),
    preview: snippet === undefined ? t("EmailsList.NoContent") : decodeEntities(snippet),
    date: internalDate,
  };
}

/** `"Saltgrass Row" <orders@saltgrass.example>` is from Saltgrass Row. Some have only the address. */
function nameOf(sender: string) {
  const [first = ""] = sender.split(";");
  const name = first
    .replace(/ ?<[^>]*>/, "")
    .replaceAll('"', "")
    .trim();
  return name || first.replace(/[<>]/g, "").trim();
}

/** The page to show, and the whole mail as it was sent. */
export async function getGmailMessage(id: string, accessToken: string, signal: AbortSignal) {
  const [{ payload }, { raw = "" }] = await Promise.all([
    readOrFail<Message>(`/${id}?format=full`, accessToken, signal),
    readOrFail<Message>(`/${id}?format=raw`, accessToken, signal),
  ]);
  const part = payload && bodyOf(payload);
  if (!part?.body?.data) throw new Error("The mail has no text");
  const text = decode(part.body.data);
  return { message: part.mimeType === "text/plain" ? pageOf(text) : text, rawMessage: decode(raw) };
}

const isMultipart = ({ mimeType, parts }: Part) => !!mimeType?.includes("multipart") && !!parts;

/** Mails hold the same text in several forms, and those with attachments hold all that once more. */
function bodyOf(part: Part): Part | undefined {
  if (!isMultipart(part)) return part;
  const parts = part.parts ?? [];
  const inner = parts.find(isMultipart);
  return inner ? bodyOf(inner) : (parts.find(({ mimeType }) => mimeType === "text/html") ?? parts[0]);
}

const signs: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;" };

/** A text without any markup keeps its lines. */
const pageOf = (text: string) =>
  `<div style="white-space: pre-wrap">${text.replace(/[&<>]/g, (sign) => signs[sign] ?? sign)}</div>`;

/** Base64 in the alphabet of addresses, of a text in UTF-8. */
function decode(data: string) {
  const binary = atob(data.replaceAll("-", "+").replaceAll("_", "/"));
  const bytes = new Uint8Array(binary.length);
  for (let index = 0; index < binary.length; index += 1) bytes[index] = binary.charCodeAt(index);
  return new TextDecoder().decode(bytes);
}
