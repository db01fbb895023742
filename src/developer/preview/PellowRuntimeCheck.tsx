/*
 * Asks the server for the current build while the app is a Green one and the internal tools flag
 * is on, and offers the download if its number is higher than the running build's. The component
 * draws nothing, so it works only while it is mounted.
 */
import { ClientPlatform } from "@app/schema";
import { Platform } from "react-native";
import { BUILD_NUMBER, isGreenApp } from "@/core/build";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { useQuery } from "@/network/hooks/useQuery";
import { openInOtherApp } from "@/platform/otherApps";
import { useAlert } from "@/shared/components/alert/useAlert";
import { PellowBuildUpgradeDocument } from "./pellowBuild.generated";

/** Tells staff at each start of a staging build that there is a newer one. */
export function PellowRuntimeCheck() {
  const isStaff = useFeatureFlag(FeatureFlag.InternalTools, { valueIfUninitialized: false });
  const { showAlert } = useAlert();
  // `network-only` passes over a cached answer, which could name a build that has since been
  // replaced.
  useQuery(PellowBuildUpgradeDocument, {
    variables: { clientPlatform: Platform.OS === "ios" ? ClientPlatform.IOS : ClientPlatform.ANDROID },
    fetchPolicy: "network-only",
    useDefaultErrorHandling: false,
    skip: !isGreenApp() || !isStaff,
    onCompleted({ pellowBuild }) {
      // The numbers are compared as integers: 1201 beats 1200, an equal number stays silent, and
      // "v1201" parses to NaN, which is greater than nothing.
      if (!pellowBuild || !isNewer(pellowBuild.buildNumber)) return;
      showAlert({
        title: "New Version Available",
        message: "A new internal version is available to download. Would you like to install it now?",
        cancelText: "Cancel",
        positiveText: "Install",
        onPositive: () => openInOtherApp(pellowBuild.downloadUrl),
      });
    },
  });
  return null;
}

/** What is no number is not newer. */
const isNewer = (buildNumber: string) => Number.parseInt(buildNumber, 10) > Number.parseInt(BUILD_NUMBER, 10);
