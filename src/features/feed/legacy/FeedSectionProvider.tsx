/*
 * Gives the views inside a section its tracking values and reports when the section is seen. Page
 * data comes from the feed context around it and is combined with the section's own data in one
 * memoized value. That value supplies both the context for the children and the fields of the
 * impression, so the two agree on the section's id and format.
 */
import { type ReactNode, useMemo } from "react";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { useFeedContext } from "./FeedContext";
import { FeedSectionContext } from "./sectionContext";
import {
  isMultiMerchantSection,
  isProductCategorySection,
  isShopsSection,
  type LegacySection,
} from "./vocabulary";

interface Props {
  section: LegacySection;
  /** The section's index on its page. */
  sectionPosition: number;
  /**
   * Turns off only the section's own impression; the children still get the context.
   */
  isSectionTrackingEnabled?: boolean;
  children?: ReactNode;
}

/** Around one section of an older shopping feed or of the order page. Reports once that the user has seen it. */
export function FeedSectionProvider({
  section,
  sectionPosition,
  isSectionTrackingEnabled = true,
  children,
}: Props) {
  const { pageType, pageValue, feedId } = useFeedContext();
  const { reportEvent } = useQuillet();
  const { entityImpression } = useBuyerEvent();

  // Memoized so that consumers of the context render again only when the section, its position or
  // its page changes.
  const context = useMemo(() => {
    const sectionId = section.id;
    return {
      // The same section at the same place gives the same string, which serves as the pixel's id.
      // Fields in extra come last and override equal names; undefined ones, such as a missing
      // pageValue, are left out by JSON.stringify.
      generateTrackingId: (extra = {}) =>
        JSON.stringify({ pageType, pageValue, sectionId, sectionPosition, ...extra }),
      trackingValues: {
        sectionId,
        sectionPosition,
        sectionFormat: feedSectionFormat(section),
        sectionEntityId: sectionId,
        sectionEntityType: EntityType.FeedSection,
        sectionType: section.__typename ?? "",
        modelId: section.gid?.modelId || undefined,
      },
    };
  }, [section, sectionPosition, pageType, pageValue]);

  const reportSectionSeen = () => {
    const { sectionId, sectionFormat, sectionEntityType } = context.trackingValues;
    // The section is both the container and the entity of this impression, hence the same id and
    // type twice. Its index on the page serves as the vertical position.
    const seen = {
      sectionId,
      sectionFormat,
      containerId: sectionId,
      containerType: sectionEntityType,
      sectionYPos: sectionPosition,
      xPos: 0,
      yPos: sectionPosition,
      entityId: sectionId,
      entityType: sectionEntityType,
      feedId,
    };
    // One sighting goes to both reporting channels with the same fields.
    reportEvent({ type: "entity_recommendation_impressions", ...seen });
    entityImpression(seen);
  };

  return (
    <FeedSectionContext value={context}>
      {isSectionTrackingEnabled ? (
        <TrackingPixel id={context.generateTrackingId()} onImpression={reportSectionSeen}>
          {children}
        </TrackingPixel>
      ) : (
        children
      )}
    </FeedSectionContext>
  );
}

/**
 * Product categories have a fixed format, and multi-merchant and shops sections take theirs from
 * the layout. Other sections, or a missing layout, give an empty format instead of undefined.
 */
export function feedSectionFormat(section: LegacySection): string {
  if (isProductCategorySection(section)) return "gallery";
  if (isMultiMerchantSection(section) || isShopsSection(section)) return section.layout?.kind ?? "";
  return "";
}
