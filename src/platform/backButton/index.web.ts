import { onBrowserBack } from "@/platform/incomingLinks";
import type { BackPressHandler } from ".";

let handlers: BackPressHandler[] = [];

/** In a browser the escape key is the back button, and so is the browser's own. */
function pressBack(event: KeyboardEvent) {
  if (event.key !== "Escape" || event.isComposing) return;
  if (handlers.toReversed().some((handler) => handler())) event.preventDefault();
}

// Caught on its way down: text fields keep their keys from the document.
export function onBackButton(handler: BackPressHandler) {
  if (handlers.length === 0) document.addEventListener("keydown", pressBack, true);
  handlers = [...handlers, handler];
  const endBrowserBack = onBrowserBack(handler);
  return () => {
    endBrowserBack();
    handlers = handlers.filter((other) => other !== handler);
    if (handlers.length === 0) document.removeEventListener("keydown", pressBack, true);
  };
}
