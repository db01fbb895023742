import { safeFireAndForget } from "@/core/crash/bugsnag";
import { observeAppActivity } from "@/platform/appState";
import { share } from "@/platform/share";

/** In milliseconds. Not every phone tells when its sheet has closed. */
const COOL_DOWN = 3000;
let endSharing: (() => void) | undefined;

/** Lets the user send a link. Does nothing while a sheet is open: a second press would put another one over it. */
export function openShareSheet(url: string) {
  if (endSharing) return;
  const end = () => {
    clearTimeout(coolDown);
    stopObserving();
    if (endSharing === end) endSharing = undefined;
  };
  const coolDown = setTimeout(end, COOL_DOWN);
  const stopObserving = observeAppActivity((state) => state === "active" && end());
  endSharing = end;
  safeFireAndForget(async () => {
    try {
      const outcome = await share({ url });
      if (outcome === "unknown") return;
    } catch (error) {
      end();
      throw error;
    }
    end();
  });
}
