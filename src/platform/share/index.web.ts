import { produceEventBusEvent } from "@/core/eventBus";
import { clipboard } from "@/platform/clipboard";
import { dismissed, isPicture, type ShareContent, type Shared } from "./types";

/** The browser's own share. Where it has none, the text is in the clipboard, and a picture among the downloads. */
export async function share({ message, title, url, failOnCancel = false }: ShareContent): Promise<Shared> {
  const picture = url && isPicture(url) ? await fileOf(url) : undefined;
  const content: ShareData = { text: message, title, ...(picture ? { files: [picture] } : { url }) };
  if (navigator.canShare?.(content)) {
    try {
      await navigator.share(content);
      return "shared";
    } catch (error) {
      // Others come from browsers that share nothing after all.
      if ((error as Error).name === "AbortError") {
        if (failOnCancel) throw dismissed();
        return "dismissed";
      }
    }
  }
  if (url && picture) {
    Object.assign(document.createElement("a"), { href: url, download: picture.name }).click();
  } else {
    await clipboard.setText([message, url].filter(Boolean).join(" "));
    produceEventBusEvent("link_copied");
  }
  return "shared";
}

async function fileOf(url: string) {
  const content = await (await fetch(url)).blob();
  return new File([content], `picture.${content.type.split("/")[1]}`, { type: content.type });
}
