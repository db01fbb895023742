import type { TovoActions } from "@app/minis-platform";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { namespaceOf } from "../storageKeys";
import type { Operations } from "./gateActions";
import { createPersistedItemOperations } from "./miniStorage";
import { useAppDataReads } from "./useAppDataReads";
import { useCommonOperations } from "./useCommonOperations";
import { useGatedActions } from "./useGatedActions";
import { useTovoActionEventReporter } from "./useTovoActionEventReporter";
import { useTovoActionProductLists } from "./useTovoActionProductLists";
import { useTovoActionShowFeedbackSheet } from "./useTovoActionShowFeedbackSheet";

/** What minis of the current SDK can ask the app to do. */
export function useTovoActionsImplementationV2(): TovoActions {
  const { handle, encodedDevParams } = useMiniAppContext(true);
  // By the handle, as minis of the legacy SDK keep theirs.
  const namespace = namespaceOf({ handle, encodedDevParams });
  const { reportContentImpression } = useTovoActionEventReporter();

  const operations: Operations<TovoActions> = {
    ...useCommonOperations(),
    ...useAppDataReads(),
    ...useTovoActionProductLists(),
    ...createPersistedItemOperations(namespace),
    reportContentImpression,
    showFeedbackSheet: useTovoActionShowFeedbackSheet(),
  };
  return useGatedActions(operations);
}
