import { type ComponentProps, useState } from "react";
import { useQuery } from "@/network/hooks/useQuery";
import { isVersionRefused } from "@/network/links/upgradeRequiredLink";
import { useCoverScreens } from "@/shared/components/modal/useCoverScreens";
import { OverlayView } from "@/shared/components/small-views/OverlayView";
import { AppVersionUpgradeDocument } from "./appVersionUpgrade.generated";
import { UpgradeView } from "./UpgradeView";

/** What the server has to say about this version of the app. Asked again by a refetch of the query's name. */
export function useAppUpgradeMessage() {
  const { data } = useQuery(AppVersionUpgradeDocument, {
    fetchPolicy: "network-only",
    useDefaultErrorHandling: false,
  });
  return data?.appVersionUpgrade;
}

/** Covers the app when the server asks for a newer version: until the next start, or for good. */
export function UpgradeAppOverlay() {
  const message = useAppUpgradeMessage();
  const [postponed, setPostponed] = useState<typeof message>();
  const isRequired = isVersionRefused.value || !!message?.required;
  if (!isRequired && (!message?.recommended || postponed === message)) return null;
  return <Covering onClose={isRequired ? undefined : () => setPostponed(message)} />;
}

function Covering(props: ComponentProps<typeof UpgradeView>) {
  useCoverScreens();
  return (
    <OverlayView testID="UpgradeAppOverlay">
      <UpgradeView {...props} />
    </OverlayView>
  );
}
