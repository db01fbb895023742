import { useEffect, useState } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { SettingsToggleItem } from "@/shared/components/forms/SettingsToggleItem";
import { VStack } from "@/shared/components/layout/Stack";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";

/** What the app reads of staff's wishes, and nothing else in it writes. */
export const Switches = () => (
  <ContentMarginContainer paddingVertical="space-16">
    <VStack gap="space-24">
      <PersistedSwitch
        name="debuggerEnabled"
        label="Debugger"
        description="Requests, events and metrics as they come"
        isKeptInKeychain
      />
      <PersistedSwitch name="apdexVisualizerEnabled" label="Screens' loading times" />
      <PersistedSwitch name="memoryInfoModalEnabled" label="Memory window" />
      <PersistedSwitch
        name="verboseLogging"
        label="Log requests"
        description="In internal builds, to the console"
      />
      <PersistedSwitch name="observabilityLogsEnabled" label="Log metrics" />
      <PauseSwitch />
      <PersistedSwitch
        name="showDebugProfileIcon"
        label="Ring around the avatar"
        description="Its colour tells which build this is"
        isOnAtFirst
      />
    </VStack>
  </ContentMarginContainer>
);

interface PersistedSwitchProps {
  name: string;
  label: string;
  description?: string;
  isOnAtFirst?: boolean;
  /** There too, where an app that was installed anew finds it. */
  isKeptInKeychain?: boolean;
}

function PersistedSwitch({
  name,
  isOnAtFirst = false,
  isKeptInKeychain = false,
  ...row
}: PersistedSwitchProps) {
  const [isOn = isOnAtFirst, setOn] = usePersistedState<boolean>(name, { defaultValue: isOnAtFirst });
  return (
    <SettingsToggleItem
      {...row}
      toggled={isOn}
      onPress={(checked) => {
        setOn(checked);
        if (isKeptInKeychain) safeFireAndForget(() => KeychainStorage.set(name, checked));
      }}
    />
  );
}

/** Read before anything else of the app is there, so it is in the secure store alone. */
function PauseSwitch() {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    safeFireAndForget(async () => setOn((await KeychainStorage.get("pauseAppOnLaunch")) === true));
  }, []);
  return (
    <SettingsToggleItem
      label="Pause at the next start"
      description="Once the user is known, before the first screen"
      toggled={isOn}
      onPress={(checked) => {
        setOn(checked);
        safeFireAndForget(() => KeychainStorage.set("pauseAppOnLaunch", checked));
      }}
    />
  );
}
