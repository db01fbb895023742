import type { FollowAction } from "@/analytics/buyerEvents/actions";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";

/** Gives what reports that the user has followed or unfollowed a store, and in which context, such as a section. */
export function useReportFollow(context: string | undefined) {
  const { reportEvent } = useQuillet();
  const { storeFollowAction } = useBuyerEvent();

  const { send } = useActions(() => ({
    report(action: FollowAction, id: string) {
      const rezeId = safeParseInt(id);
      reportEvent({ type: "client_follow", rezeId, action, context });
      storeFollowAction({ action, brokerId: rezeId });
    },
  }));
  return send.report;
}
