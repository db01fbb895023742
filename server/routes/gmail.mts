// The mail interface of Google. Any token opens the same sample mailbox.
import type { Routes } from "../routes.mts";
import { findMails, type Mail, mails, rawMail } from "../samples/mails.mts";

const MESSAGES = "/gmail/v1/users/me/messages";

const refused = (code: number, message: string) =>
  Response.json({ error: { code, message } }, { status: code });
const isSignedIn = (request: Request) => /^Bearer .+/.test(request.headers.get("authorization") ?? "");
const encode = (text: string) => Buffer.from(text).toString("base64url");

const routes: Routes = {
  [`GET ${MESSAGES}`]: ({ request, url: { searchParams } }) => {
    if (!isSignedIn(request)) return refused(401, "The access token is missing.");
    const text = (searchParams.get("q") ?? "").replace(/^-\{.*?\}/, "");
    const start = Number(searchParams.get("pageToken") ?? 0);
    const end = start + Number(searchParams.get("maxResults") ?? 100);
    const found = findMails(text);
    return Response.json({
      messages: found.slice(start, end).map(({ id }) => ({ id, threadId: id })),
      nextPageToken: end < found.length ? String(end) : undefined,
    });
  },

  [`GET ${MESSAGES}/*`]: ({ request, url, rest }) => {
    if (!isSignedIn(request)) return refused(401, "The access token is missing.");
    const mail = mails().find(({ id }) => id === rest);
    if (!mail) return refused(404, "There is no such message.");
    const isRaw = url.searchParams.get("format") === "raw";
    return Response.json(isRaw ? { id: mail.id, raw: encode(rawMail(mail)) } : fullMessage(mail));
  },
};
export default routes;

const fullMessage = ({ id, sender, subject, preview, sentAt, html }: Mail) => ({
  id,
  snippet: preview,
  internalDate: String(sentAt.getTime()),
  payload: {
    mimeType: "multipart/alternative",
    headers: [
      { name: "From", value: `"${sender.name}" <${sender.address}>` },
      { name: "Subject", value: subject },
    ],
    parts: [
      { mimeType: "text/plain", body: { data: encode(preview) } },
      { mimeType: "text/html", body: { data: encode(html) } },
    ],
  },
});
