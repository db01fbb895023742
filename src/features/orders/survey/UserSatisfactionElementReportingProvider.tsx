import { type ReactNode, useMemo } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import type { PageType } from "@/core/currentPage/pageType";
import { useConst } from "@/core/state/hooks";
import { type SatisfactionElement, UserSatisfactionElementReportingContext } from "./satisfactionContext";

interface Props {
  pageViewUuid: string;
  pageType: PageType;
  /** The package that the page is about. */
  trackerId?: string;
  children: ReactNode;
}

/** Around a page about orders: reports once what of it has been shown, or failed to show. */
export function UserSatisfactionElementReportingProvider({
  pageViewUuid,
  pageType,
  trackerId,
  children,
}: Props) {
  const { reportEvent } = useQuillet();
  const reported = useConst(() => new Set<string>());
  const context = useMemo(
    () => ({
      trackerId,
      reportElement({ id, yPos = 0, elementType, elementId, elementValue }: SatisfactionElement) {
        if (reported.has(id)) return;
        reported.add(id);
        reportEvent({
          type: "tovo_order_tracking_user_satisfaction_element_loaded",
          pageViewUuid,
          pageType,
          yPos,
          elementType,
          elementId,
          elementValue: String(elementValue),
          timestamp: Date.now(),
        });
      },
    }),
    [trackerId, reported, reportEvent, pageViewUuid, pageType],
  );
  return (
    <UserSatisfactionElementReportingContext value={context}>
      {children}
    </UserSatisfactionElementReportingContext>
  );
}
