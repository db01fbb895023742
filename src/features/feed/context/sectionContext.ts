import type { SectionDisplayOption } from "@app/schema";
import { createContext, type RefObject, useContext } from "react";
import type { PageInfo, SectionMetadata, SectionSubject, SectionUnderlay } from "@/features/feed/serverTypes";
import type { BackgroundImage, BackgroundVideo } from "@/features/feed/types";

/** What the reports from inside a section say about it. */
export interface SectionTrackingValues {
  /** The section's own id, by which the cache and the server know it. Reports send `metadata.sectionId`. */
  sectionId: string;
  sectionYPos: number;
  sectionAbsoluteYPos: number;
  /** The section's type name. */
  sectionFormat: string;
  metadata?: SectionMetadata | null;
  subject?: SectionSubject | null;
  sectionDisplayOptions?: readonly SectionDisplayOption[] | null;
  backgroundImage?: BackgroundImage;
  backgroundVideo?: BackgroundVideo;
  underlay?: SectionUnderlay | null;
  /** Of the section's items. */
  pageInfo?: PageInfo | null;
  hasDarkTheme: boolean;
}

/** Set by the section's card where it can be pressed. What lies on the card hands its own presses on. */
export interface ElevatedCardHandle {
  handleAnimatedPress?: () => void;
  handleAnimatedPressIn?: () => void;
  handleAnimatedPressOut?: () => void;
}

/** Of something in the section, such as a card, for its impression. */
interface TrackedEntity {
  entityId?: string | null;
  entityType?: string;
  displayOptions?: readonly string[] | null;
}

interface FeedSectionContextValue {
  /** An id that no other entity of the section and the page has. */
  generateTrackingId: (entity?: TrackedEntity) => string;
  trackingValues: SectionTrackingValues;
  elevatedCardRef: RefObject<ElevatedCardHandle | null>;
}

export const FeedSectionContext = createContext<FeedSectionContextValue>({
  generateTrackingId: (entity = {}) => JSON.stringify(entity),
  trackingValues: {
    sectionId: "",
    sectionYPos: 0,
    sectionAbsoluteYPos: 0,
    sectionFormat: "",
    hasDarkTheme: false,
  },
  elevatedCardRef: { current: null },
});

/** The section of the server-driven feed that a view is part of. */
export const useFeedSectionContext = () => useContext(FeedSectionContext);
