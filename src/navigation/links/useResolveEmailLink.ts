import { isEmailLink } from "@/network/signIn/emailLinks";
import { openInAppBrowser } from "@/platform/inAppBrowser";
import { openUrl } from "./openUrl";

/** A link in a mail leads over a host that counts it. Gives what lies behind, or nothing when that stays unknown. */
export async function findMailedTarget(url: string) {
  const { url: target } = await fetch(url);
  return target && !isEmailLink(target) ? target : undefined;
}

async function resolveEmailLink(url: string) {
  if (!isEmailLink(url)) return;
  const target = await findMailedTarget(url);
  if (target) await openUrl({ url: target, fromDeeplink: true });
  else await openInAppBrowser(url);
}

export const useResolveEmailLink = () => resolveEmailLink;
