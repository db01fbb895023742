/*
 * Tests the reading of Gmail mail, from the paged list down to the decoded body, and the wording
 * of mail dates. The list tests render a small component that runs the hook and leaves its latest
 * result in a shared variable, which the assertions read once the updates have settled. The other
 * tests call their functions directly.
 */
import { act, waitFor } from "@testing-library/react-native";
import { endOfDay } from "date-fns/endOfDay";
import { format } from "date-fns/format";
import { subDays } from "date-fns/subDays";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { renderApp } from "@/testing/renderApp";
import { getGmailMessage } from "./gmailMail";
import { formatMailDate } from "./mailDate";
import { useGetGmailEmailList } from "./useGetGmailEmailList";

const MESSAGES = "/gmail/v1/users/me/messages";

/**
 * Replaced on each render of `List`, so read it afresh after an update.
 */
let list: ReturnType<typeof useGetGmailEmailList>;
function List({ query = "" }) {
  list = useGetGmailEmailList({ query, accessToken: "token" });
  return null;
}
const mail = (from: string) => ({
  snippet: "We&#39;ve sent it",
  internalDate: "1",
  payload: { headers: [{ name: "From", value: from }] },
});

test("a slow answer to an earlier search is dropped", async () => {
  // Each list request parks its `resolve` here, so the test decides the order of the answers:
  // index 0 belongs to "sho", index 1 to "shoe".
  const answers: ((page: object) => void)[] = [];
  const { rerender } = await renderApp(<List query="sho" />, {
    network: {
      [MESSAGES]: () => new Promise((resolve) => answers.push(resolve)),
      [`${MESSAGES}/old`]: mail("Old <old@shop.example>"),
      [`${MESSAGES}/new`]: mail('"Saltgrass Row" <orders@shop.example>; other'),
    },
  });
  await rerender(<List query="shoe" />);
  await act(async () => answers[1]?.({ messages: [{ id: "new" }] }));
  await waitFor(() => expect(list.loading).toBe(false));
  // The change of query has aborted the signal of "sho", so this late answer must change nothing.
  await act(async () => answers[0]?.({ messages: [{ id: "old" }] }));
  expect(list.emails).toMatchObject([{ id: "new", sender: "Saltgrass Row", preview: "We've sent it" }]);
});

test("pages and mails come once, and a page that fails leaves those before it", async () => {
  // Taken one per request: the first page, a refusal, then the retry. Mail 1 stands in both good
  // pages and must be listed once.
  const pages: unknown[] = [
    { messages: [{ id: "1" }], nextPageToken: "2" },
    Response.json({ error: { message: "Slow down" } }, { status: 429 }),
    { messages: [{ id: "1" }, { id: "2" }] },
  ];
  const { requests } = await renderApp(<List />, {
    network: { [MESSAGES]: () => pages.shift(), [`${MESSAGES}/1`]: mail("A"), [`${MESSAGES}/2`]: mail("B") },
  });
  const senders = () => list.emails?.map(({ sender }) => sender);
  await waitFor(() => expect(senders()).toEqual(["A"]));
  // A failed read keeps the page token, so the next call asks for the same page again.
  await act(async () => expect(await list.fetchMore()).toBe(false));
  expect(senders()).toEqual(["A"]);
  // The second call finds a read under way and returns at once. That makes three list requests in
  // all, not four.
  await act(() => Promise.all([list.fetchMore(), list.fetchMore()]));
  await waitFor(() => expect(senders()).toEqual(["A", "B"]));
  expect(list.canFetchMore).toBe(false);
  expect(requests.filter(({ name }) => name === MESSAGES)).toHaveLength(3);
});

// `readOrFail` throws on the `error` in the body. Without that, the missing `messages` would
// default to an empty array.
test("a mailbox that refuses the token doesn't look empty", async () => {
  await renderApp(<List />, {
    network: { [MESSAGES]: Response.json({ error: { message: "Expired" } }, { status: 401 }) },
  });
  await waitFor(() => expect(list.error).toBe(true));
  expect(list.emails).toBeUndefined();
});

/**
 * Bodies travel as base64url of UTF-8. Signs such as `ö` and `→` take several bytes, so they show
 * whether decoding puts the bytes together again.
 */
const encode = (text: string) => Buffer.from(text).toString("base64url");
const part = (mimeType: string, text: string) => ({ mimeType, body: { data: encode(text) } });

test.each([
  [[part("text/plain", "plain"), part("text/html", "<b>Größe 42 →</b>")], "<b>Größe 42 →</b>"],
  [[part("text/plain", "1 < 2\nBye")], '<div style="white-space: pre-wrap">1 &lt; 2\nBye</div>'],
])("a mail with an attachment shows its text", async (parts, message) => {
  // The text lies one multipart deeper than the PDF, so `bodyOf` has to go down into this part and
  // pass the attachment by.
  const body = { mimeType: "multipart/alternative", parts };
  const payload = { mimeType: "multipart/mixed", parts: [body, part("application/pdf", "…")] };
  fakeNetwork({ [`${MESSAGES}/7`]: { payload, raw: encode("From: A") } });
  const read = await getGmailMessage("7", "token", new AbortController().signal);
  expect(read).toEqual({ message, rawMessage: "From: A" });
});

test("the day of a mail is told as people say it", () => {
  // The last moment of a day shows that calendar days are counted, not spans of 24 hours: 23:59
  // yesterday may be minutes ago and is still "Yesterday".
  const lastMinuteOf = (days: number) => endOfDay(subDays(new Date(), days));
  const said = [0, 1, 2, 6, 8].map((days) => formatMailDate(String(lastMinuteOf(days).getTime())));
  expect(said).toEqual([
    "Today",
    "Yesterday",
    format(lastMinuteOf(2), "EEEE"),
    format(lastMinuteOf(6), "EEEE"),
    format(lastMinuteOf(8), "dd MMM"),
  ]);
  expect(formatMailDate("")).toBe("");
});
