import type { AppEventFields } from "@/analytics/events";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { EntityType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { increment } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";

type Impression = AppEventFields["entity_recommendation_impressions"];

interface SectionInfo extends Impression {
  sectionId: string;
  // Of the section itself, which reports for itself.
  sectionEntityId?: string;
  sectionEntityType?: EntityType;
}

interface Entity extends Omit<Impression, "sectionId"> {
  entityId: string;
  entityType: EntityType;
}

interface PageInfo {
  pageType: PageType;
  pageValue: string;
}

/** Reports the things in a page's sections as seen: each once a section, together with the section. */
export class FeedSectionItemReporter {
  private inViewSections: Record<string, unknown> = {};
  /** By section, then by entity. */
  private sentImpressions: Record<string, Record<string, true>> = {};
  private pendingEntities: Record<string, { sectionInfo: SectionInfo; entities: readonly Entity[] }> = {};
  private pauseReporting = false;
  private queryVersionId = "";
  private feedId = "";

  constructor(private readonly pageInfo: PageInfo) {}

  clearSentImpressions() {
    this.sentImpressions = {};
  }

  /** As at the start, for the same page. */
  clear() {
    this.clearSentImpressions();
    this.inViewSections = {};
    this.pendingEntities = {};
    this.pauseReporting = false;
    this.queryVersionId = "";
    this.feedId = "";
  }

  setQueryVersionId(queryVersionId: string) {
    this.queryVersionId = queryVersionId;
  }

  setFeedId(feedId: string) {
    this.feedId = feedId;
  }

  setInViewSections(inViewSections: Record<string, unknown>) {
    this.inViewSections = inViewSections;
  }

  /** What is queued meanwhile goes out with the next report. */
  setPauseReporting(pauseReporting: boolean) {
    this.pauseReporting = pauseReporting;
  }

  isSectionInView(sectionId: string) {
    return sectionId in this.inViewSections;
  }

  /** Takes the place of what the section queued before. */
  addEntitiesToReporterQueue({ sectionInfo, entities }: { sectionInfo: SectionInfo; entities: Entity[] }) {
    this.pendingEntities[sectionInfo.sectionId] = { sectionInfo, entities };
  }

  updateSentImpressions(sectionId: string, impressionKey: string) {
    this.sentImpressions[sectionId] = { ...this.sentImpressions[sectionId], [impressionKey]: true };
  }

  /** The user sees the section. */
  reportQueuedEntitiesForSection({ sectionId, pageViewUuid }: { sectionId: string; pageViewUuid: string }) {
    const pending = this.pendingEntities[sectionId];
    if (!pending || this.pauseReporting) return;
    for (const entity of pending.entities) {
      this.emitEntityImpressionEvent({ ...pending.sectionInfo, ...entity, pageViewUuid });
    }
  }

  emitEntityImpressionEvent({
    sectionEntityId: _id,
    sectionEntityType: _type,
    pageViewUuid,
    ...entity
  }: SectionInfo & Entity & { pageViewUuid: string }) {
    const { sectionId, entityId, entityType, yPos } = entity;
    const { pageType, pageValue } = this.pageInfo;
    const impressionKey = `${entityType}_${entityId}`;
    if (this.sentImpressions[sectionId]?.[impressionKey]) return;

    // Counted each time that it is seen.
    if (entityType === EntityType.Announcement) {
      increment(AcceptedMetric.HomeFeedCardImpression);
      const card = { pageType, pageViewUuid, entityType, entityId, sectionId, yPos };
      const page = { pageType, pageViewUuid, pageValue: "" };
      analyticsReporter.reportEvent({ type: "entity_card_impression", ...card }, { page });
      return;
    }
    const page = { pageType, pageValue, pageViewUuid };
    const { queryVersionId: versionId, feedId } = this;
    analyticsReporter.reportEvent(
      { type: "entity_recommendation_impressions", ...entity, ...page, versionId, feedId },
      { page },
    );
    this.updateSentImpressions(sectionId, impressionKey);
  }
}
