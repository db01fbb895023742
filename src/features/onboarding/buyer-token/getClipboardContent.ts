import { clipboard } from "@/platform/clipboard";

interface Callbacks {
  onClipboardHasString?: (text: string) => void;
  onClipboardHasNoString?: () => void;
}

/** Reads what was copied. Where there is nothing, the phone doesn't tell its user of a look. */
export async function getClipboardContent({ onClipboardHasString, onClipboardHasNoString }: Callbacks = {}) {
  if (!(await clipboard.hasText())) {
    onClipboardHasNoString?.();
    return { hasString: false };
  }
  const content = await clipboard.getText();
  onClipboardHasString?.(content);
  return { hasString: true, content };
}
