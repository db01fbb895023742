import { createContext, useContext } from "react";
import { EntityType } from "@/analytics/vocabulary";
import type { getSectionTrackingValues, TrackedSection } from "./sectionTrackingValues";

interface StoreSectionContextValue {
  /** An id that only the same thing in the same place has. */
  generateTrackingId: (extra?: Record<string, unknown>) => string;
  section: TrackedSection;
  /** The section's place in the store's list. */
  sectionYPosition: number;
  trackingValues: ReturnType<typeof getSectionTrackingValues>;
}

export const StoreSectionContext = createContext<StoreSectionContextValue>({
  generateTrackingId: (extra = {}) => JSON.stringify(extra),
  section: {
    __typename: "Unknown",
    id: "",
    gid: { domain: "", modelId: "" },
    layout: { __typename: "" },
  },
  sectionYPosition: 0,
  trackingValues: {
    sectionEntityId: "",
    sectionId: "",
    sectionItemEntityType: EntityType.Unknown,
    sectionEntityType: EntityType.Unknown,
    sectionFormat: "",
    sectionServerId: "",
  },
});

/** The section of a store's page that a view is part of. */
export const useStoreSection = () => useContext(StoreSectionContext);
