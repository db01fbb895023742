import { useRef } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";

/** How rows open what they speak of. */
export interface LinkOpeners {
  /** For links into the app. */
  deepLinksRouter: (link: { url: string }) => Promise<void>;
  /** For pages of the web. */
  openInAppLink: (url: string) => Promise<void>;
}

interface Options extends LinkOpeners {
  url: string | null | undefined;
  /** Runs first, also when there is no link. */
  onPress: () => void;
}

/** Milliseconds in which a second press counts as the same. */
const PRESS_DEBOUNCE_DELAY = 1000;

/** Gives a row's press, which opens its link once however impatiently it is pressed. */
export function useLinkPress({ url, onPress, deepLinksRouter, openInAppLink }: Options) {
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const isRepeated = Date.now() - pressedAt.current < PRESS_DEBOUNCE_DELAY;
    pressedAt.current = Date.now();
    if (isRepeated) return;
    onPress();
    if (url)
      safeFireAndForget(() => (url.startsWith("https") ? openInAppLink(url) : deepLinksRouter({ url })));
  };
}
