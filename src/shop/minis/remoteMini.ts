// The mini that a developer has last run from their own computer. It counts only while developer mode is on.
import { useMemo } from "react";
import { forgetPersistedStates, getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { readMinisDevModeStatus, useMinisDevModeStatus } from "./developerMode";
import type { MiniTarget, RemoteMiniParams } from "./miniAppParams";

const PARAMS = "remoteMiniParamsCache";
const IS_FORCED = "forceRemoteMini";

/** Only for a mini that the user has agreed to run. With null there is none any more. */
export const setRemoteMiniAppParamsCache = (params: RemoteMiniParams | null) =>
  setPersistedState<RemoteMiniParams>(PARAMS, params);

/** For whoever leaves: a developer's build gets the keys of the user who runs it. */
export const forgetRemoteMini = () => forgetPersistedStates([PARAMS, IS_FORCED]);

export function useRemoteMiniAppParamsCache(): RemoteMiniParams | null {
  const [params] = usePersistedState<RemoteMiniParams>(PARAMS);
  const isDeveloper = useMinisDevModeStatus() === "enabled";
  return isDeveloper ? whole(params) : null;
}

/** Whether the developer's build opens in place of the published mini. */
export function useForceRemoteMini() {
  const [forceRemoteMini = false, setForceRemoteMini] = usePersistedState(IS_FORCED, { defaultValue: false });
  return { forceRemoteMini, setForceRemoteMini };
}

/** The developer's build of this mini, if it is to open in place of the published one. */
export async function readRemoteBuildOf(
  handle: string,
  isForced?: boolean,
): Promise<RemoteMiniParams | null> {
  if ((await readMinisDevModeStatus()) !== "enabled") return null;
  if (!(isForced ?? (await getPersistedState<boolean>(IS_FORCED)))) return null;
  const params = whole(await getPersistedState<RemoteMiniParams>(PARAMS));
  return params?.handle === handle ? params : null;
}

/** Opens the mini that was last run from a computer. */
export function useOpenRemoteMiniFromCache() {
  const navigation = useTovoNavigation();
  const params = useRemoteMiniAppParamsCache();
  return useMemo(
    () => ({
      canOpenRemoteMini: params !== null,
      openRemoteMini(more?: Omit<MiniTarget, "id" | "remoteMiniAppParams">) {
        if (!params) return;
        navigation.navigate("MiniApp", {
          ...more,
          screen: "mini",
          pop: true,
          id: "remote",
          remoteMiniAppParams: params,
        });
      },
    }),
    [navigation, params],
  );
}

/** An older version may have stored less. */
function whole(params: RemoteMiniParams | null | undefined) {
  return params?.handle && params.bundleUrl && params.rnVersion ? params : null;
}
