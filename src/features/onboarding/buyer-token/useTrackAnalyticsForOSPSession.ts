import { useQuillet } from "@/analytics/useQuillet";
import { useActions } from "@/core/state/hooks";
import { randomUUID } from "@/platform/random";

/** Gives the function that ties the user's onboarding to their visit to the store's page, which a token can name. */
export function useTrackAnalyticsForOSPSession() {
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    trackSession(buyerToken: string) {
      const [, sessionToken] = buyerToken.split(",");
      reportEvent({
        type: "onboarding",
        sessionToken: sessionToken || randomUUID(),
        sessionTokenSource: sessionToken ? "order_status_page" : "tovo_app",
      });
    },
  })).send.trackSession;
}
