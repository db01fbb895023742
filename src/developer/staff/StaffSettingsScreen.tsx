import { usePersistedState } from "@/core/storage/usePersistedState";
import { isStackScreen } from "@/navigation/stacks/registry";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Icon } from "@/shared/components/icons/Icon";
import { Divider } from "@/shared/components/layout/Divider";
import { ListRow } from "@/shared/components/lists/ListRow";
import { CustomCheckoutVersionItem } from "./CustomCheckoutVersionItem";
import { CustomSyncedUserDataItem } from "./CustomSyncedUserDataItem";
import { CustomScreenLauncherItem } from "./ScreenLauncher";
import { StaffScreen } from "./StaffScreen";
import { Switches } from "./Switches";
import { tools } from "./tools";
import { UpgradeOverlayItem } from "./UpgradeOverlayItem";
import { useSyncedUserData } from "./useSyncedUserData";

/** The way to all that staff can see and change of the running app. */
export const StaffSettingsScreen = () => (
  <StaffScreen scrolls title="Staff settings">
    <Tools />
    <Divider variant="section_divider" marginTop="space-16" />
    <Switches />
    <Divider variant="section_divider" />
    <CustomScreenLauncherItem />
    <CheckoutVersion />
    <UpgradeOverlayItem />
    <SyncedUserData />
  </StaffScreen>
);

function Tools() {
  const navigation = useTovoNavigation();
  return tools
    .filter(({ screen }) => isStackScreen(screen))
    .map(({ screen, text }) => (
      <ListRow
        key={screen}
        text={text}
        rightElement={<Icon name="right-chevron" size="xl" color="text" />}
        onPress={() => navigation.navigate(screen)}
      />
    ));
}

function CheckoutVersion() {
  const [version, setVersion] = usePersistedState<string>("customCheckoutVersion");
  // The row takes its text when it appears.
  if (version === undefined) return null;
  return <CustomCheckoutVersionItem value={version} onValueChange={setVersion} />;
}

const SyncedUserData = () => <CustomSyncedUserDataItem item={useSyncedUserData()} />;
