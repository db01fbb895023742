import type { ActionResult } from "@app/minis-platform";
import { useMemo, useState } from "react";
import { APP_VERSION } from "@/core/build";
import { useActions } from "@/core/state/hooks";
import { LivePage, type PageDevice, type PageMessage } from "@/platform/webPage/LivePage";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { errorRecord } from "../consent/middleware";
import { MiniConsentErrorOverlay } from "../frame/overlays";
import { linkToMini } from "../info-sheet/shareMini";
import { useWebViewRef } from "../info-sheet/WebViewRefProvider";
import { AboveKeyboard } from "./AboveKeyboard";
import { readPageRequest } from "./readPageRequest";
import { useServeMinis, type WebMiniSource } from "./useServeMinis";
import { useWebMiniActions } from "./useWebMiniActions";

/** A mini that is a web page. It sees nothing of the app but the answers to what it asks. */
export function MiniWebHost(source: WebMiniSource) {
  const mini = useMiniAppContext(true);
  const { webViewRef } = useWebViewRef();
  const [opened, setOpened] = useState<WebMiniSource>();
  const { url, error } = useServeMinis(opened ?? source);
  // What the server has newer is for the next time: it would take the page's files from under its user.
  if (url && !opened) setOpened(source);
  const [timesEnded, setTimesEnded] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const actions = useWebMiniActions();
  const { handle, initialUrl, entryPointParams } = mini;
  const page = useMemo(
    () => url && { uri: addressOf(url, initialUrl ?? linkToMini({ handle, entryPointParams })) },
    [url, initialUrl, handle, entryPointParams],
  );

  const { send } = useActions(() => ({
    async hear({ data, url: sender }: PageMessage) {
      const request = isOwn(sender, url) && readPageRequest(data);
      if (!request) return;
      const answer = (result: ActionResult) =>
        webViewRef.current?.post(JSON.stringify({ id: request.id, ...result }));
      const action = actions.get(request.actionType);
      const result = action
        ? await action(request.params)
        : { ok: false as const, error: { message: `There is no action ${request.actionType}` } };
      answer(result.ok ? result : { ok: false, error: errorRecord(result.error) });
    },
  }));

  // Once the phone was short of memory. A page that ends again is at fault itself.
  if (error || hasFailed || timesEnded > 1) return <MiniConsentErrorOverlay />;
  if (!page) return <FullscreenSpinner />;
  return (
    <AboveKeyboard>
      <LivePage
        key={timesEnded}
        ref={webViewRef}
        source={page}
        applicationName={`Tovo/${APP_VERSION}`}
        isIsolated
        devices={devicesOf(mini.approvedPermissions)}
        // No address leaves the view for another app by itself.
        origins={["*"]}
        shouldOpen={(address) => isOwn(address, url)}
        onMessage={(message) => void send.hear(message)}
        onError={() => setFailed(true)}
        // Such an answer has nothing to show: the page would stay white.
        onHttpError={() => setFailed(true)}
        onEnd={() => setTimesEnded((times) => times + 1)}
      />
    </AboveKeyboard>
  );
}

/** The page that a link to the mini names, with all that the link says. A developer's names the page alone. */
const addressOf = (server: string, link: string) =>
  server + link.replace(/^https?:\/\/.*?\/mini\/[^/?#]+/i, "").replace(/^\/+|#.*$/g, "");

/** A frame without an origin is known by its window, so its messages can only be the page's. */
const isOwn = (address: string, server: string | null) =>
  server !== null && (address === "null" || `${address}/`.startsWith(server));

const devices: { readonly [permission: string]: PageDevice } = {
  CAMERA: "camera",
  MICROPHONE: "microphone",
  MOTION: "motion",
};
const devicesOf = (permissions: readonly string[]) => permissions.flatMap((name) => devices[name] ?? []);
