import { useMemo } from "react";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { favoriteReports } from "./favoriteReports";
import { listReports } from "./listReports";
import { savedProductReports } from "./savedProductReports";

export type Pipelines = ReturnType<typeof useQuillet> & { buyer: ReturnType<typeof useBuyerEvent> };

/** All that is reported of favourites and lists; the same object for the life of the caller. */
export function useFavoritesEventReporting() {
  const { reportEvent, page } = useQuillet();
  const buyer = useBuyerEvent();
  return useMemo(() => {
    const pipelines = { reportEvent, page, buyer };
    return {
      ...favoriteReports(pipelines),
      ...listReports(pipelines),
      ...savedProductReports(pipelines),
    };
  }, [reportEvent, page, buyer]);
}
