import { isGrayApp } from "@/core/build";
import { SetSerializer } from "@/core/storage/serializers";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { isRealDevice } from "@/platform/device";
import { isTestersApp } from "@/shop/minis/developerMode";

export const VISITED_MINIS = "@mini-apps/minis-dev-mode-visited-minis";
const options = { defaultValue: new Set<string>(), serializer: SetSerializer };

/** Those who build the app run whatever they like, and so do simulators. */
const isAnyAllowed = () => isGrayApp() || (isTestersApp() && !isRealDevice);

/** The developers' servers that the user has agreed to. */
export function useMinisDevModeVisitedMinis() {
  const [visitedMinis = null, setVisited] = usePersistedState(VISITED_MINIS, options);
  return {
    /** Null until they are read. */
    visitedMinis,
    visitedMinisReady: visitedMinis !== null,
    addVisitedMini: (url: string) => setVisited((known) => new Set(known).add(url)),
    userCanOpenMini: (url: string) => isAnyAllowed() || (visitedMinis?.has(url) ?? false),
  };
}
