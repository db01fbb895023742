import { EntityType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { useModularSearchAnalyticsLogger } from "../modular/useModularSearchAnalyticsLogger";
import { useTypeaheadReports } from "../typeahead/useTypeaheadReports";

interface Typeahead {
  rezeId: string;
  /** What the user has typed. */
  query: string;
  sessionId: string;
}

const SECTION = "reze_typeahead";

/** For what a store suggests while the user types. What they take is a choice of the typeahead, not of results. */
export function useRezeTypeaheadAnalyticsLogger({ rezeId, query, sessionId }: Typeahead) {
  const reports = useTypeaheadReports({ sessionId, rezeId });
  const eventLogger = useModularSearchAnalyticsLogger({
    sectionId: SECTION,
    reportTap: (tapped, { entityId: id, entityType: type }) => {
      const { ordinal, yPos } = tapped.position;
      const position = "product" in tapped ? ordinal : yPos;
      const isText = type === EntityType.RezeSearchTerm;
      reports.chosen({ query, id, type, isText, source: SECTION, position });
    },
  });
  const { send } = useActions(() => ({
    reportShown: (records: readonly object[]) => reports.shown(query, records),
  }));
  return { eventLogger, reportShown: send.reportShown };
}
