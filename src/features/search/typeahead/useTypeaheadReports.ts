import { isEqual } from "es-toolkit/predicate/isEqual";
import { useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { safeParseInt } from "@/core/lib/integers";
import { redactQueryString } from "@/core/redactQueryString";
import { useActions, useConst } from "@/core/state/hooks";
import { randomUUID } from "@/platform/random";

interface Chosen {
  /** What the user had typed by then. */
  query: string;
  /** Of a text, the text itself. */
  id: string;
  type: string;
  /** The list that it was in. */
  source: string;
  position?: number;
  /** The id is something that a user has typed. */
  isText?: boolean;
}

interface Session {
  sessionId?: string;
  /** The store that is searched. A page with its products has another value, or none. */
  rezeId?: string;
}

/** Reports what is offered while the user types, and what they take. Each opening is a session of its own. */
export function useTypeaheadReports({ sessionId, rezeId }: Session = {}) {
  const { reportEvent } = useQuillet();
  const session = useConst(() => ({
    pageValue: rezeId,
    typeaheadSessionId: sessionId ?? randomUUID(),
    typeaheadMicroSessionId: randomUUID(),
  }));
  const lastShown = useRef<object>(undefined);

  return useActions(() => ({
    /** The same list again is not reported. */
    shown(query: string, records: readonly object[]) {
      const list = JSON.stringify(records.map((record, position) => ({ ...record, position })));
      const load = query
        ? ({ type: "product_search_typeahead_results_load", ...session, results: list } as const)
        : ({ type: "product_search_null_state_suggestions_load", ...session, suggestions: list } as const);
      if (isEqual(load, lastShown.current)) return;
      lastShown.current = load;
      reportEvent(load);
    },
    chosen({ query, id, type, source, position, isText = false }: Chosen) {
      const selected = {
        ...session,
        // A number, as far as the id is one.
        selectedId: isText ? undefined : safeParseInt(id) || undefined,
        selectedQuery: isText ? (redactQueryString(id) ?? "") : id,
        selectedType: type,
      };
      if (query) {
        reportEvent({
          type: "product_search_typeahead_action",
          ...selected,
          queryString: redactQueryString(query),
          selectedPosition: position,
          selectedQuerySource: source,
        });
      } else {
        reportEvent({ type: "product_search_null_state_action", ...selected, selectedSource: source });
      }
    },
  })).send;
}
