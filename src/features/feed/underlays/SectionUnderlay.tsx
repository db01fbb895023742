import type { SectionUnderlay as Underlay } from "@/features/feed/serverTypes";
import { isCarouselUnderlayWithText } from "@/features/feed/vocabulary/sections";
import { CarouselUnderlay } from "./CarouselUnderlay";
import { CountdownUnderlay } from "./CountdownUnderlay";
import { TextUnderlay } from "./TextUnderlay";
import { TovoCashIncentiveUnderlay } from "./TovoCashIncentiveUnderlay";

/** The strip along the lower edge of a section's card; nothing for a kind that the app doesn't know. */
export function SectionUnderlay({ underlay }: { underlay: Underlay }) {
  switch (underlay.__typename) {
    case "TovoCashIncentiveUnderlay":
      return <TovoCashIncentiveUnderlay underlay={underlay} />;
    case "CountdownUnderlay":
      return <CountdownUnderlay underlay={underlay} />;
    case "CarouselUnderlay":
      return isCarouselUnderlayWithText(underlay) ? <CarouselUnderlay texts={underlay.textList} /> : null;
    case "TextUnderlay":
      return <TextUnderlay underlay={underlay} />;
    default:
      return null;
  }
}
