import { useMinisParams } from "@app/minis-legacy-sdk";
import { useEffect, useMemo, useState } from "react";
import { useStore } from "../store/StoreProvider";
import type { Settings } from "../store/settings";
import { API, execId } from "./api";
import { http } from "./http";

/** Loads what the partner offers. Gives how to ask again while there is no answer. */
export function useVelmoraData() {
  const { entryPointParams, entryPoint } = useMinisParams();
  const { setSettings, setState } = useStore();
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  const { rezeGID, orderGID } = entryPointParams ?? {};
  const location = entryPoint?.location;
  const request = useMemo(
    () => API.offer({ headers: { "Reze-Id": execId(rezeGID) }, body: { order_id: orderGID, location } }),
    [rezeGID, orderGID, location],
  );

  useEffect(() => {
    // Opened by itself: there is no order to add to.
    if (!rezeGID) return setState({ error: true });
    const load = async () => {
      const { response, isAnswer } = await http<{ representation?: Partial<Settings> }>(
        request.url,
        request.options,
      );
      // Without the offer's id there is nothing to accept.
      if (response?.representation?.offer_id) setSettings(response.representation);
      else if (isAnswer) setState({ error: true });
      else setFailedAttempt(attempt);
    };
    void load();
  }, [rezeGID, request, attempt, setSettings, setState]);

  return failedAttempt === attempt ? () => setAttempt(attempt + 1) : undefined;
}
