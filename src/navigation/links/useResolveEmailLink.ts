import { isEmailLink } from "@/network/signIn/emailLinks";
import { openInAppBrowser } from "@/platform/inAppBrowser";
import { openUrl } from "./openUrl";

/** A link in a mail leads over a host that counts it. Opens what lies behind. */
async function resolveEmailLink(url: string) {
  if (!isEmailLink(url)) return;
  const { url: target } = await fetch(url);
  if (!target || isEmailLink(target)) await openInAppBrowser(url);
  else await openUrl({ url: target, fromDeeplink: true });
}

export const useResolveEmailLink = () => resolveEmailLink;
