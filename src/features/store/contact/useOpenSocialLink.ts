import { Platform } from "react-native";
import { useActions } from "@/core/state/hooks";
import { log } from "@/observability/metrics";
import { hasAppFor, openInOtherApp } from "@/platform/otherApps";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { handleOf, profileOf } from "./socialProfiles";

const apps = {
  twitter: "twitter://user?screen_name=",
  instagram: "instagram://user?username=",
};

/** Gives what opens a merchant's profile in the network's own app, or else on the web. */
export function useOpenSocialLink() {
  const openInAppLink = useOpenInAppLink();
  return useActions(() => ({
    async openSocialLink(social: keyof typeof apps, target: string) {
      const webLink = profileOf(social, target);
      // A browser can't tell which apps there are.
      if (Platform.OS !== "web" && (await hasAppFor(social))) {
        const appScheme = apps[social];
        try {
          await openInOtherApp(appScheme + encodeURIComponent(handleOf(target)));
          return;
        } catch (error) {
          log(error, {
            info: "Social app failed, falling back to web",
            social,
            target,
            appScheme,
            webLink,
          });
        }
      }
      await openInAppLink(webLink);
    },
  })).send.openSocialLink;
}
