import { useApolloClient } from "@apollo/client/react";
import { BUILD_IDENTIFIER } from "@/core/build";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { setSpoofedAppVersion } from "@/network/links/apiIdHeaders";

export type UpgradeOverlayKind = "required" | "recommended";

/** The server recommends an upgrade to a version that is so much older. */
const OLDER_BY = 25;

function olderVersion() {
  const [major = 0, minor = 0, patch = 0] = (BUILD_IDENTIFIER.split("-")[0] ?? "").split(".").map(Number);
  // Also for what is no number.
  if (!(minor >= OLDER_BY)) {
    throw new Error(
      "Cannot spoof app version. Please update the logic in StaffSettingsScreen (handleShowAppUpgradeOverlay)",
    );
  }
  return [major, minor - OLDER_BY, patch].join(".");
}

/**
 * Gives the function that makes the server ask for an upgrade, as it would of an old version of the app.
 * `onSpoof` is called when nothing stands in the way.
 */
export function useShowAppUpgradeOverlay(onSpoof?: () => void) {
  const client = useApolloClient();
  const askAgain = () => client.refetchQueries({ include: ["AppVersionUpgrade"] });

  return async function handleShowAppUpgradeOverlay(kind: UpgradeOverlayKind) {
    if (kind === "required") {
      setSpoofedAppVersion("2.0.0");
      safeFireAndForget(askAgain);
      return;
    }
    const version = olderVersion();
    // An overlay that was put off stays away until the answer has been another one.
    await askAgain();
    onSpoof?.();
    setSpoofedAppVersion(version);
    try {
      await askAgain();
    } finally {
      setSpoofedAppVersion(null);
    }
  };
}
