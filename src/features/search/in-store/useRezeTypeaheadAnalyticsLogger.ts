import { useMemo } from "react";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { EntityType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import type { SearchEventLogger } from "../modular/searchAnalytics";
import {
  reportableEntity,
  useModularSearchAnalyticsLogger,
} from "../modular/useModularSearchAnalyticsLogger";
import { useTypeaheadReports } from "../typeahead/useTypeaheadReports";

interface Typeahead {
  /** What the user has typed. */
  query: string;
  sessionId: string;
}

const SECTION = "reze_typeahead";

/** For what a store suggests while the user types. What they take is a choice of the typeahead, not of results. */
export function useRezeTypeaheadAnalyticsLogger({ query, sessionId }: Typeahead) {
  const buyer = useBuyerEvent();
  const reports = useTypeaheadReports(sessionId);
  const ofResults = useModularSearchAnalyticsLogger({ sectionId: SECTION });

  const { send } = useActions(() => ({
    reportShown: (records: readonly object[]) => reports.shown(query, records),
    onEntityTapped(tapped: Parameters<SearchEventLogger["onEntityTapped"]>[0]) {
      const { entityId: id, entityType: type, position } = tapped;
      const isText = type === EntityType.RezeSearchTerm;
      reports.chosen({ query, id, type, isText, source: SECTION, position: position.yPos });
      buyer.entityClicked(reportableEntity(tapped, SECTION));
    },
  }));
  const eventLogger = useMemo(
    (): SearchEventLogger => ({ ...ofResults, onEntityTapped: send.onEntityTapped }),
    [ofResults, send],
  );
  return { eventLogger, reportShown: send.reportShown };
}
