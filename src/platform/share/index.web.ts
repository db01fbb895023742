import { clipboard } from "@/platform/clipboard";

/** The browser's own share, or the link in the clipboard where it has none. */
export async function shareLink(url: string): Promise<"closed"> {
  if (!navigator.share) await clipboard.setText(url);
  // Closing the sheet without sharing is a failure to the browser.
  else await navigator.share({ url }).catch(() => undefined);
  return "closed";
}
