import { useEffect } from "react";
import { MiniWrapper } from "@/platform/miniContainer";
import type { RemoteMiniParams } from "@/shop/minis/miniAppParams";
import { setRemoteMiniAppParamsCache } from "@/shop/minis/remoteMini";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { getCompleteBundleUrl, isBundleUrl } from "../developer-mode/bundleUrls";
import { useMinisDevModePrompt } from "../developer-mode/useMinisDevModePrompt";
import { isStandaloneMini } from "../viewer/isStandaloneMini";
import { useMinisAuthTokens } from "../viewer/useMinisAuthTokens";
import { useMinisMonitoring } from "../viewer/useMinisMonitoring";
import { MinisRemoteTovoActionsListener, REMOTE_VIEWER_INSTANCE_ID } from "./MinisRemoteTovoActionsListener";
import { useTovoAppEventsThroughMinisPortal } from "./useTovoAppEventsThroughMinisPortal";

/** A mini that its developer has built apart from the app. Nothing is read for it before the user agrees. */
export function RemoteMini() {
  const { remoteMiniParams } = useMiniAppContext(true);
  const bundleUrl = isBundleUrl(remoteMiniParams?.bundleUrl) ? remoteMiniParams.bundleUrl : undefined;
  const prompt = useMinisDevModePrompt({ bundleUrl });
  if (prompt || !remoteMiniParams || !bundleUrl) return prompt;
  return <RemoteMiniWrapper params={remoteMiniParams} />;
}

const EVENTS = ["checkout_successful", "order_confirmed", "mini_app_focused", "mini_app_blurred"] as const;

function RemoteMiniWrapper({ params }: { params: RemoteMiniParams }) {
  const mini = useMiniAppContext(true);
  const { handle, manifest } = mini;
  const { apiKeys, headers } = useMinisAuthTokens(handle);
  useMinisMonitoring({ handle, manifest, skipFetchTiming: true });
  useTovoAppEventsThroughMinisPortal(EVENTS);
  // From here on the developer can open it again without the link.
  useEffect(() => setRemoteMiniAppParamsCache(params), [params]);

  if (!apiKeys || !headers) return null;
  const isStandalone = isStandaloneMini({ ...manifest, handle: params.handle });
  return (
    <>
      <MinisRemoteTovoActionsListener isStandalone={isStandalone} />
      <MiniWrapper
        style={{ flex: 1 }}
        testID="NATIVE_MINI_COMPONENT"
        remoteInstanceId={REMOTE_VIEWER_INSTANCE_ID}
        bundleUrl={getCompleteBundleUrl(params.bundleUrl)}
        initialApiKeys={apiKeys}
        apiHeaders={headers}
        entryPoint={mini.entryPoint ?? null}
        entryPointParams={mini.entryPointParams ?? null}
        extensionData={mini.extensionData}
        extensionContext={mini.extensionContext ?? null}
        darkMode={false}
        initialUrl={mini.initialUrl}
        miniHandle={params.handle}
        isStandalone={isStandalone}
        isDevMode
      />
    </>
  );
}
