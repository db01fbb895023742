import { useTovoActions } from "@app/minis-sdk";
import { MiniNavigation } from "@app/minis-sdk/providers";
import type { ComponentType } from "react";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { decodeDevParams } from "@/navigation/links/definitions/devParams";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { miniLoaders } from "../catalogue";
import { useWebMinisDevModePrompt } from "../developer-mode/useWebMinisDevModePrompt";
import { MiniNotFoundOverlay } from "../frame/overlays";
import { RemoteMini } from "../remote/RemoteMini";
import { MiniWebHost } from "../web/MiniWebHost";
import type { WebMiniSource } from "../web/useServeMinis";
import { isStandaloneMini } from "./isStandaloneMini";
import { LegacyMiniProviders } from "./LegacyMiniProviders";
import { StandaloneMiniProviders } from "./StandaloneMiniProviders";
import { useMinisAuthTokens } from "./useMinisAuthTokens";
import { useMinisMonitoring } from "./useMinisMonitoring";
import { WebMiniProvider } from "./WebMiniProvider";

/** The mini itself, with what it needs around it. */
export function RunningMini() {
  const { isRemote, encodedDevParams } = useMiniAppContext(true);
  if (isRemote) return <RemoteMini />;
  return encodedDevParams ? <DevelopersPage encodedDevParams={encodedDevParams} /> : <PublishedMini />;
}

/** Nothing of it runs, and nothing is read for it, before the user agrees. */
function DevelopersPage({ encodedDevParams }: { encodedDevParams: string }) {
  const { devServerUrl } = decodeDevParams(encodedDevParams);
  return useWebMinisDevModePrompt({ devServerUrl }) ?? <WebMini devServerUrl={devServerUrl} />;
}

function PublishedMini() {
  const { mini } = useMiniAppContext(true);
  return mini?.bundleUrl ? (
    <WebMini prodUrl={mini.bundleUrl} prodChecksum={mini.bundleChecksum} />
  ) : (
    <NativeMini />
  );
}

function WebMini(source: WebMiniSource) {
  const { handle, manifest } = useMiniAppContext(true);
  const { apiKeys, headers } = useMinisAuthTokens(handle);
  useMinisMonitoring({ handle, manifest, skipFetchTiming: true });
  if (!apiKeys || !headers) return null;
  return (
    <WebMiniProvider initialApiKeys={apiKeys} apiHeaders={headers}>
      <MiniWebHost {...source} />
    </WebMiniProvider>
  );
}

function NativeMini() {
  const { handle, manifest, initialUrl, entryPointParams, extensionContext } = useMiniAppContext(true);
  const { apiKeys, headers } = useMinisAuthTokens(handle);
  useMinisMonitoring({ handle, manifest });
  if (!apiKeys || !headers) return null;
  const Providers = isStandaloneMini(manifest) ? StandaloneMiniProviders : LegacyMiniProviders;
  return (
    <Providers
      // A link or an order's offer can open it for something else while it is there. Minis look only once what for.
      key={JSON.stringify([initialUrl, entryPointParams, extensionContext])}
      initialApiKeys={apiKeys}
      apiHeaders={headers}
    >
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
