import type { CardDecoration } from "@app/schema";
import type { SectionDisplayHints } from "@/features/feed/serverTypes";
import { DEPTH, supportedDecorationTypes } from "./decorations";

interface SectionDecoration {
  decorationType?: CardDecoration;
  /** Where the section's content lies, so that decorations can be under it. */
  contentZIndex?: number;
}

/** What the section is decorated with; nothing for decorations that are newer than the app. */
export function useDecorationExists(displayHints: SectionDisplayHints | null | undefined): SectionDecoration {
  const decorationType = displayHints?.cardDecoration;
  if (!decorationType || !supportedDecorationTypes.includes(decorationType)) return {};
  return { decorationType, contentZIndex: DEPTH.MIDDLE };
}
