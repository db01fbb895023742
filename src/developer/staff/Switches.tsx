import { useEffect, useState } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { SettingsToggleItem } from "@/shared/components/forms/SettingsToggleItem";
import { VStack } from "@/shared/components/layout/Stack";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { useInAppDebugger } from "../debugger/useInAppDebugger";

/** What the app reads of staff's wishes, and nothing else in it writes. */
export const Switches = () => (
  <ContentMarginContainer paddingVertical="space-16">
    <VStack gap="space-24">
      <DebuggerSwitch />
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
        description="Its color tells which build this is"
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
}

function DebuggerSwitch() {
  const { debuggerEnabled, setDebuggerEnabled } = useInAppDebugger();
  return (
    <SettingsToggleItem
      label="Debugger"
      description="Requests, events and metrics as they come"
      toggled={debuggerEnabled}
      onPress={(checked) => safeFireAndForget(() => setDebuggerEnabled(checked))}
    />
  );
}

function PersistedSwitch({ name, isOnAtFirst = false, ...row }: PersistedSwitchProps) {
  const [isOn = isOnAtFirst, setOn] = usePersistedState<boolean>(name, { defaultValue: isOnAtFirst });
  return <SettingsToggleItem {...row} toggled={isOn} onPress={setOn} />;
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
