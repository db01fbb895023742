import { createContext, useContext } from "react";
import { EntityType } from "@/analytics/vocabulary";

interface TrackingValues {
  sectionId: string;
  /** The section's index on its page. */
  sectionPosition: number;
  sectionFormat: string;
  sectionEntityId: string;
  sectionEntityType: EntityType;
  sectionType: string;
  modelId?: string;
}

interface FeedSectionContextValue {
  /** An id that only the same thing in the same place has. */
  generateTrackingId: (extra?: Record<string, unknown>) => string;
  trackingValues: TrackingValues;
}

export const FeedSectionContext = createContext<FeedSectionContextValue>({
  generateTrackingId: (extra = {}) => JSON.stringify(extra),
  trackingValues: {
    sectionId: "",
    sectionPosition: 0,
    sectionFormat: "",
    sectionEntityId: "",
    sectionEntityType: EntityType.Unknown,
    sectionType: "",
    modelId: "",
  },
});

/** The section of an older shopping feed, or of the order page, that a view is part of. */
export const useFeedSectionContext = () => useContext(FeedSectionContext);
