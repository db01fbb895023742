import { useQuillet } from "@/analytics/useQuillet";
import type { MiniExtensionContext } from "@/shop/minis/miniAppParams";

interface ExtensionEvent {
  event: { type: string };
  /** Of the block that the event comes from. A mini's own screen has neither. */
  extensionContext?: MiniExtensionContext;
  instance?: { mini: { handle: string } };
}

/** Reports that a mini's block was seen. What else blocks tell of themselves interests nobody yet. */
export function useExtensionEventReporter() {
  const { reportEvent } = useQuillet();
  return ({ event, extensionContext, instance }: ExtensionEvent) => {
    if (!extensionContext) throw new Error("Only a mini's block can report events");
    if (event.type !== "impression") return;
    if (!instance) throw new Error("The block's mini is not known");
    const { extraData: _, ...context } = extensionContext;
    reportEvent({ type: "minis_impression", miniId: instance.mini.handle, ...context });
  };
}
