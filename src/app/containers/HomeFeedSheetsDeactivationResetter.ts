import { sharedSlot } from "@/core/state/sharedState";
import { useOnAppStateChange } from "@/platform/appState";

const deactivateSheets = sharedSlot("deactivateSheets", false);

/** The home feed holds back its sheets until the user has left the app once. */
export function HomeFeedSheetsDeactivationResetter() {
  useOnAppStateChange((state) => {
    if (state === "background") deactivateSheets.value = false;
  });
  return null;
}
