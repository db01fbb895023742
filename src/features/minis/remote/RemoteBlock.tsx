import { useConst } from "@/core/state/hooks";
import { MiniWrapper } from "@/platform/miniContainer";
import { getCompleteBundleUrl, isBundleUrl } from "../developer-mode/bundleUrls";
import { useMinisDevModePrompt } from "../developer-mode/useMinisDevModePrompt";
import { useMinisAuthTokens } from "../viewer/useMinisAuthTokens";
import {
  type DevelopedBlock,
  DevelopmentExtensionTovoActionsListener,
} from "./DevelopmentExtensionTovoActionsListener";

type Props = Omit<DevelopedBlock, "remoteInstanceId"> & { bundleUrl: string; height: number };

let lastInstanceId = 0;

/** A block in one of the app's pages, from its developer's computer. Shoppers are asked nothing there. */
export function RemoteBlock({ bundleUrl, ...block }: Props) {
  const isRefused = useMinisDevModePrompt({ bundleUrl, isExtension: true }) !== null;
  return isRefused || !isBundleUrl(bundleUrl) ? null : <RunningBlock bundleUrl={bundleUrl} {...block} />;
}

function RunningBlock({ bundleUrl, height, ...block }: Props) {
  const { miniHandle, extensionData, hostPageActions: _, ...extensionContext } = block;
  const remoteInstanceId = useConst(() => {
    lastInstanceId += 1;
    return lastInstanceId;
  });
  const { apiKeys, headers } = useMinisAuthTokens(miniHandle);
  if (!apiKeys || !headers) return null;
  return (
    <>
      <DevelopmentExtensionTovoActionsListener {...block} remoteInstanceId={remoteInstanceId} />
      <MiniWrapper
        style={{ height }}
        remoteInstanceId={remoteInstanceId}
        bundleUrl={getCompleteBundleUrl(bundleUrl)}
        initialApiKeys={apiKeys}
        apiHeaders={headers}
        entryPoint={null}
        entryPointParams={null}
        extensionData={extensionData}
        extensionContext={extensionContext}
        darkMode={false}
        miniHandle={miniHandle}
        isStandalone={false}
        isDevMode
      />
    </>
  );
}
