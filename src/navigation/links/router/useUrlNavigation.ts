import { bugsnag, Info } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { redactSecrets } from "@/core/secrets";
import { useActions } from "@/core/state/hooks";
import { getFullPath, parseUrl } from "@/core/url";
import { useToast } from "@/shared/components/toast/useToast";
import { useHomeNavigationHandler } from "../home";
import type { OpenRequest } from "../openUrl";
import { findMatches, type LinkMatch } from "../table";
import { useOlderPathHandler } from "./useOlderPathHandler";
import { usePathHandler } from "./usePathHandler";
import { useUnhandledDeeplink } from "./useUnhandledDeeplink";

/**
 * The router. Opens an address inside the app; one that the app does not know is the server's to decide. It
 * settles once the screen's own work has begun, and only rejects when the router itself fails.
 */
export function useUrlNavigation() {
  const { showError } = useToast();
  const { navigateToHome } = useHomeNavigationHandler();
  const { getActionForUnhandledDeeplink } = useUnhandledDeeplink();
  const handlePath = usePathHandler();
  const handleOlderPath = useOlderPathHandler();

  function dispatch({ matches, route }: LinkMatch, { url, fromDeeplink = false }: OpenRequest) {
    const handle = async () =>
      route ? handlePath({ route, url, matches, fromDeeplink }) : handleOlderPath(matches, url, fromDeeplink);
    handle().catch((error) => {
      // The user stays where they are, and the next link works again.
      bugsnag.leaveBreadcrumb("A link could not be opened", { link: route?.name, error: String(error) });
    });
  }

  async function navigate(request: OpenRequest): Promise<void> {
    const fullPath = getFullPath(parseUrl(request.url));
    if (!fullPath) {
      bugsnag.info(new Info(`No path was provided in deep link: ${redactSecrets(request.url)}`));
      return;
    }
    const match = findMatches(fullPath);
    if (match) return dispatch(match, request);

    const action = await getActionForUnhandledDeeplink(fullPath);
    showError(action?.errorMessage || t("Toasts.Error.FailedDeeplinkNavigation"));
    if (!action?.redirectPath) return navigateToHome();

    const url = `tovoapp://${action.redirectPath}`;
    const redirect = findMatches(getFullPath(parseUrl(url)) ?? "");
    if (redirect) return dispatch(redirect, { url });
    const redirectPath = redactSecrets(action.redirectPath);
    bugsnag.info(
      new Info(`Invalid redirect path: ${redirectPath} returned from unhandledDeeplink for ${fullPath}`),
    );
    navigateToHome();
  }

  return useActions(() => ({ navigate })).send.navigate;
}
