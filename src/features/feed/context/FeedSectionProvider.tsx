import { type ReactNode, useMemo, useRef } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import type { FeedSection } from "@/features/feed/types";
import { useFeed } from "./FeedContext";
import { type ElevatedCardHandle, FeedSectionContext, type SectionTrackingValues } from "./sectionContext";

interface Props {
  section: FeedSection;
  /** The section is a screen of its own, with a list that takes all its room. */
  fillsScreen?: boolean;
  children?: ReactNode;
}

/** Around one section of a server-driven feed. Reports once that the user has seen it. */
export function FeedSectionProvider({ section, fillsScreen = false, children }: Props) {
  const { pageType, pageValue } = useFeed();
  const elevatedCardRef = useRef<ElevatedCardHandle>(null);

  const context = useMemo(() => {
    const trackingValues = trackingValuesOf(section);
    const { sectionId, sectionAbsoluteYPos } = trackingValues;
    return {
      generateTrackingId: (entity = {}) =>
        JSON.stringify({ pageType, pageValue, sectionId, sectionAbsoluteYPos, ...entity }),
      trackingValues,
      elevatedCardRef,
    };
  }, [section, pageType, pageValue]);

  return (
    <FeedSectionContext value={context}>
      {section.trackingId ? (
        <SectionPixel trackingId={section.trackingId} style={fillsScreen && styles.filling}>
          {children}
        </SectionPixel>
      ) : (
        children
      )}
    </FeedSectionContext>
  );
}

/** Stands inside the provider because the tracker reads the section from there. */
function SectionPixel({
  trackingId,
  style,
  children,
}: {
  trackingId: string;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const { sectionViewed } = useFeedTracking();
  return (
    <TrackingPixel id={trackingId} onImpression={() => sectionViewed()} style={style}>
      {children}
    </TrackingPixel>
  );
}

const trackingValuesOf = (section: FeedSection): SectionTrackingValues => ({
  sectionId: section.id,
  sectionYPos: section.yPos,
  sectionAbsoluteYPos: section.absoluteYPos,
  sectionFormat: section.__typename,
  metadata: section.metadata,
  subject: section.subject,
  sectionDisplayOptions: section.displayHints?.options,
  backgroundImage: section.backgroundImage,
  backgroundVideo: section.backgroundVideo,
  underlay: section.underlay,
  pageInfo: "items" in section ? section.items.pageInfo : undefined,
  hasDarkTheme: section.hasDarkTheme,
});

const styles = StyleSheet.create({ filling: { flex: 1 } });
