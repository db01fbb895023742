import { useEffect, useRef } from "react";
import { sharedSlot, useSharedState } from "@/core/state/sharedState";
import { dropQueuedUrl, urlNavigationFunction } from "@/navigation/links/openUrl";
import { useUrlNavigation } from "@/navigation/links/router/useUrlNavigation";

const queued = sharedSlot("urlNavigation", undefined);

/** Puts the link router in place, and opens the link that waited for it. */
export function UrlNavigationContainer() {
  const navigate = useUrlNavigation();
  const { value: request } = useSharedState("urlNavigation", undefined);
  const { value: isBooted } = useSharedState("appBootNavigationCompleted", undefined);
  const handledId = useRef<string>(undefined);

  useEffect(() => {
    urlNavigationFunction.navigate = navigate;
  }, [navigate]);

  useEffect(() => {
    if (!request || !isBooted || request.id === handledId.current) return;
    handledId.current = request.id;
    navigate({ url: request.url })
      .then(request.callback, (error) => request.callback(undefined, error))
      .finally(() => {
        if (queued.peek() === request) queued.value = undefined;
      });
  }, [request, isBooted, navigate]);

  useEffect(() => dropQueuedUrl, []);
  return null;
}
