import { useTovoActions } from "@app/minis-sdk";
import { MiniNavigation } from "@app/minis-sdk/providers";
import type { ComponentType } from "react";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { decodeDevParams } from "@/navigation/links/definitions/devParams";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { miniLoaders } from "../catalogue";
import { MiniNotFoundOverlay, MiniUpgradeOverlay } from "../frame/overlays";
import { isStandaloneMini } from "./isStandaloneMini";
import { LegacyMiniProviders } from "./LegacyMiniProviders";
import { StandaloneMiniProviders } from "./StandaloneMiniProviders";
import { useMinisAuthTokens } from "./useMinisAuthTokens";
import { useMinisMonitoring } from "./useMinisMonitoring";
import { WebMiniProvider } from "./WebMiniProvider";

/** The mini itself, with what it needs around it. */
export function RunningMini() {
  const { handle, isRemote, encodedDevParams, manifest, mini } = useMiniAppContext(true);
  const devServerUrl = encodedDevParams && decodeDevParams(encodedDevParams).devServerUrl;
  const isWebPage = Boolean(devServerUrl || mini?.bundleUrl);
  const { apiKeys, headers } = useMinisAuthTokens(handle);
  useMinisMonitoring({ handle, manifest, skipFetchTiming: isWebPage || isRemote });

  if (!apiKeys || !headers) return null;
  const session = { initialApiKeys: apiKeys, apiHeaders: headers };
  if (isWebPage) {
    return (
      <WebMiniProvider {...session}>
        {/* TODO(minis): the web page, from `devServerUrl` or the mini's bundle. */}
        <MiniUpgradeOverlay />
      </WebMiniProvider>
    );
  }
  // TODO(minis): the developer's bundle, which gets `session`.
  if (isRemote) return <MiniUpgradeOverlay />;
  const Providers = isStandaloneMini(manifest) ? StandaloneMiniProviders : LegacyMiniProviders;
  return (
    <Providers {...session}>
      <BuiltInMini Root={miniLoaders[handle]?.ViewerRoot() ?? MiniNotFoundOverlay} />
    </Providers>
  );
}

function BuiltInMini({ Root }: { Root: ComponentType }) {
  const { reportImpression } = useTovoActions();
  return (
    <MiniNavigation
      onStateChange={(state) => {
        const screen = focusedRoutes(state).at(-1)?.name ?? "unknown";
        void reportImpression({ pageValue: screen, subjectType: "screen", subjectId: screen });
      }}
    >
      <Root />
    </MiniNavigation>
  );
}
