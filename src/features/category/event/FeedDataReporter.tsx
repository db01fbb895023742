import type { ReadonlySignal } from "@preact/signals-react";
import { useSignalEffect } from "@preact/signals-react";
import { useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import type { FeedSection } from "@/features/feed/types";
import { isSingleSection, isVirtualRowSection } from "@/features/feed/vocabulary/sections";

interface Props {
  /** The feed's. */
  id: string;
  loading: ReadonlySignal<boolean>;
  sections: ReadonlySignal<readonly FeedSection[] | undefined>;
}

const hasContent = (section: FeedSection) =>
  isSingleSection(section) ? !!section.item : !!section.items.nodes?.length;

/** Of an expandable grid each row is an entry of the feed's list. Only the first one is tracked. */
const beginsSection = (section: FeedSection) => !isVirtualRowSection(section) || !!section.trackingId;

/** Reports how many sections a feed has brought, until there were some. */
export function FeedDataReporter({ id, loading, sections }: Props) {
  const brought = () => sections.value?.filter(beginsSection) ?? [];
  useReportedCount(id, loading, InteractionType.FeedSectionCount, () => brought().length);
  useReportedCount(
    id,
    loading,
    InteractionType.FeedRenderableSectionCount,
    () => brought().filter(hasContent).length,
  );
  useReportedCount(
    id,
    loading,
    InteractionType.FeedNoSectionsWithTrackingId,
    () => brought().filter((section) => hasContent(section) && !section.trackingId).length || undefined,
  );
  return null;
}

/** An undefined count is not worth a report. */
function useReportedCount(
  id: string,
  loading: ReadonlySignal<boolean>,
  interactionType: InteractionType,
  count: () => number | undefined,
) {
  const { reportEvent } = useQuillet();
  const isDone = useRef(false);
  useSignalEffect(() => {
    const current = count();
    if (loading.value || isDone.current || current === undefined) return;
    isDone.current = current > 0;
    reportEvent({
      type: "interaction",
      interactionType,
      interactionValue: String(current),
      uiComponentId: id,
      isSystemEvent: true,
    });
  });
}
