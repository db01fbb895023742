/*
 * Turns changes of the app's state into activity transitions, and sends each both to Quillet and
 * as a buyer event. The effect reports the launch, then listens until the component unmounts.
 */
import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { Observability } from "@/observability/client";
import { observeAppActivity } from "@/platform/appState";
import { quilletBatchFlush } from "../quillet/pipeline/producer";
import { useQuillet } from "../useQuillet";
import { useBuyerEvent } from "./useBuyerEvent";

/** Reports when the user comes and goes. Mounted once, and draws nothing. */
export function ActivityReporting() {
  const { reportEvent } = useQuillet();
  const { appUserActivity } = useBuyerEvent();
  const { send } = useActions(() => ({
    report(activityTransition: "app_launch" | "active" | "inactive") {
      reportEvent({ type: "user_activity", activityTransition });
      appUserActivity({ activityTransition });
    },
  }));

  useEffect(() => {
    send.report("app_launch");
    // The launch counts as active, so an "active" right after it is not reported.
    let wasActive = true;
    return observeAppActivity((state) => {
      // Every other state is inactive: "background" followed by "inactive" is one transition, not
      // two.
      const isActive = state === "active";
      if (isActive === wasActive) return;
      wasActive = isActive;
      // Has to come before the flushes, so that this last report leaves with them.
      send.report(isActive ? "active" : "inactive");
      if (isActive) return;
      // The system may stop the app from now on.
      quilletBatchFlush();
      Observability.flush();
    });
  }, [send]);
  return null;
}
