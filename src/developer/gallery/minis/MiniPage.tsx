/*
 * Shows one mini full screen, on one of two stages that its manifest decides between. The page
 * gathers a session, actions, the manifest, the mini's component and the first entry point that a
 * query finds, and draws nothing until they are settled. A mini that `isStandaloneMini` accepts is
 * handed `initialUrl` as it came; another gets an entry point and params already worked out from
 * the query and the link.
 */
import { type MiniEntryPoint, trustHosts as trustHostsOfLegacyMinis } from "@app/minis-legacy-sdk";
import { MiniStage as LegacyMiniStage } from "@app/minis-legacy-sdk/stage";
import type { MiniManifest } from "@app/minis-platform";
import { trustHosts } from "@app/minis-sdk";
import { MiniStage } from "@app/minis-sdk/stage";
import type { MiniEntryPointLocationEnum } from "@app/schema";
import { omitBy } from "es-toolkit/object/omitBy";
import { useEffect, useLayoutEffect, useMemo, useState } from "react";
import { parseUrl } from "@/core/url";
import { loadLegacyMiniManifest, miniLoaders } from "@/features/minis/catalogue";
import { isStandaloneMini } from "@/features/minis/viewer/isStandaloneMini";
import { fetchEntryPointParamsFromQueryParams } from "@/navigation/links/globalIds";
import { useWithoutTabBar } from "@/navigation/tabs/useWithoutTabBar";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { entryPointDataOf, entryPointOwnerToEntryPointParams } from "@/shop/minis/entry-points/openingOf";
import { GalleryMiniEntryPointDocument } from "../entryPoints.generated";
import { useStageActions } from "./useStageActions";
import { useStageSession } from "./useStageSession";

interface Props {
  handle: string;
  /** The mini finds in its query what a link to it says. */
  initialUrl?: string;
}

/** The store's menu names the page that it belongs to. */
const placeOf = (location: `${MiniEntryPointLocationEnum}`) =>
  location === "STORE_PAGE_CONTEXT_MENU" ? "STORE_PAGE" : location;

/** A whole mini, as it comes with the app, alone on the screen. */
export default function MiniPage({ handle, initialUrl }: Props) {
  const navigation = useTovoNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  useWithoutTabBar();
  const session = useStageSession();
  const actions = useStageActions(handle);
  const manifest = useManifest(handle);
  // A handle without a loader gives undefined here, and the page then stays empty.
  const Mini = miniLoaders[handle]?.ViewerRoot();
  const { loading, data } = useQuery(GalleryMiniEntryPointDocument, {
    variables: { handle },
    fetchPolicy: "cache-first",
  });
  // The link's params are spread last, so they win over those of the entry point's owner.
  // Undefined ones are dropped first, or they would wipe out a value that the owner gave.
  const openedWith = useMemo(() => {
    const [way] = data?.minisEntryPoints?.nodes ?? [];
    const params = fetchEntryPointParamsFromQueryParams(parseUrl(initialUrl ?? "").query);
    return {
      entryPoint: way?.location ? (entryPointDataOf(way, placeOf(way.location)) as MiniEntryPoint) : null,
      entryPointParams: {
        ...entryPointOwnerToEntryPointParams(way?.owner),
        ...omitBy(params, (value) => value === undefined),
      },
    };
  }, [data, initialUrl]);
  // This return has to stay below the hooks, which must run in the same order on every render.
  // Only `loading` holds the page back, not absent data: with none, `entryPoint` is null.
  if (!session || !manifest || !Mini || loading) return null;
  if (!isStandaloneMini(manifest)) {
    return (
      <LegacyMiniStage {...{ handle, session }} {...openedWith} actions={actions as object}>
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
  // What `trust` returns becomes the effect's cleanup, run when the manifest changes or the page
  // goes. The choice must match the one in `MiniPage`, so that the hosts are trusted by the SDK
  // whose stage is shown.
  useEffect(() => {
    if (!manifest) return;
    const trust = isStandaloneMini(manifest) ? trustHosts : trustHostsOfLegacyMinis;
    return trust(manifest.trusted_domains ?? []);
  }, [manifest]);
  return manifest;
}
