import { useState } from "react";
import { FIRST_SCREENS, ROOT_ROUTES } from "@/navigation/rootRoutes";
import { isStackScreen } from "@/navigation/stacks/registry";
import { type ScreenName, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Button } from "@/shared/components/buttons/Button";
import { Divider } from "@/shared/components/layout/Divider";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { useToast } from "@/shared/components/toast/useToast";
import { JSONEditor } from "./json/JSONEditor";
import { type LaunchValue, PRESET_SCREENS } from "./presetScreens";

export const CustomScreenLauncherItem = () => (
  <>
    <StaffSettingsScreenLauncher />
    <Divider variant="list_divider" />
  </>
);

const isScreen = (name: unknown): name is ScreenName =>
  typeof name === "string" &&
  (isStackScreen(name) || Object.hasOwn(FIRST_SCREENS, name) || ROOT_ROUTES.some((route) => route === name));

const isParams = (params: unknown) =>
  params === undefined || (typeof params === "object" && params !== null && !Array.isArray(params));

/** Opens any screen, with any parameters. */
export function StaffSettingsScreenLauncher() {
  const navigation = useTovoNavigation();
  const { showError } = useToast();
  const [target, setTarget] = useState<LaunchValue>(PRESET_SCREENS[0].value);

  const launch = () => {
    const [name, params] = Array.isArray(target) ? (target as LaunchValue) : [];
    // The navigator would do nothing, in silence.
    if (!isScreen(name)) return showError(`There is no screen ${JSON.stringify(name) ?? "in this"}`);
    if (!isParams(params)) return showError("The parameters must be an object");
    navigation.navigate(name, params);
  };
  return (
    <ContentMarginContainer gap="space-16" paddingVertical="space-16">
      <Button text="Launch Screen" onPress={launch} />
      <JSONEditor object={target} setObject={setTarget} presets={PRESET_SCREENS} />
    </ContentMarginContainer>
  );
}
