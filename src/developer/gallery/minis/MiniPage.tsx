import { trustHosts as trustHostsOfLegacyMinis } from "@app/minis-legacy-sdk";
import { MiniStage as LegacyMiniStage } from "@app/minis-legacy-sdk/stage";
import type { MiniManifest } from "@app/minis-platform";
import { trustHosts } from "@app/minis-sdk";
import { MiniStage } from "@app/minis-sdk/stage";
import { useEffect, useLayoutEffect, useMemo, useState } from "react";
import { parseUrl } from "@/core/url";
import { loadLegacyMiniManifest, miniLoaders } from "@/features/minis/catalogue";
import { isStandaloneMini } from "@/features/minis/viewer/isStandaloneMini";
import { fetchEntryPointParamsFromQueryParams } from "@/navigation/links/globalIds";
import { useWithoutTabBar } from "@/navigation/tabs/useWithoutTabBar";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useStageActions } from "./useStageActions";
import { useStageSession } from "./useStageSession";

interface Props {
  handle: string;
  /** The mini finds in its query what a link to it says. */
  initialUrl?: string;
}

/** A whole mini, as it comes with the app, alone on the screen. */
export default function MiniPage({ handle, initialUrl }: Props) {
  const navigation = useTovoNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  useWithoutTabBar();
  const session = useStageSession();
  const actions = useStageActions(handle);
  const manifest = useManifest(handle);
  const Mini = miniLoaders[handle]?.ViewerRoot();
  const entryPointParams = useMemo(
    () => fetchEntryPointParamsFromQueryParams(parseUrl(initialUrl ?? "").query),
    [initialUrl],
  );
  if (!session || !manifest || !Mini) return null;
  if (!isStandaloneMini(manifest)) {
    return (
      <LegacyMiniStage {...{ handle, session, entryPointParams }} actions={actions as object}>
        <Mini />
      </LegacyMiniStage>
    );
  }
  return (
    <MiniStage
      handle={handle}
      miniName={manifest.name}
      permissions={manifest.permissions}
      {...{ session, actions, initialUrl }}
    >
      <Mini />
    </MiniStage>
  );
}

/** Its hosts are trusted for as long as the page stands. */
function useManifest(handle: string) {
  const [manifest, setManifest] = useState<MiniManifest | null>(null);
  useEffect(() => {
    void loadLegacyMiniManifest(handle).then(setManifest);
  }, [handle]);
  useEffect(() => {
    if (!manifest) return;
    const trust = isStandaloneMini(manifest) ? trustHosts : trustHostsOfLegacyMinis;
    return trust(manifest.trusted_domains ?? []);
  }, [manifest]);
  return manifest;
}
