import { signal } from "@preact/signals-react";
import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import { act, render } from "@testing-library/react-native";
import { SignOutHandler } from "./SignOutHandler";
import { emitSignOutSignal } from "./signOutSignal";

test.each([
  ["Home.Index", [{ index: 0, routes: [{ name: "SignOut", key: "SignOut" }] }]],
  ["AppBoot", undefined],
  ["SignOut", undefined],
])("a lost session on the screen %s, before navigation is ready", async (name, reset) => {
  const resetRoot = jest.fn();
  const container = { getCurrentRoute: () => ({ name }), resetRoot };
  const navContainer = signal<NavigationContainerRef<ParamListBase> | null>(null);
  const navigationReady = signal(false);
  await render(<SignOutHandler navContainer={navContainer} navigationReady={navigationReady} />);
  await act(async () => emitSignOutSignal());
  await act(async () => {
    navContainer.value = container as unknown as NavigationContainerRef<ParamListBase>;
  });
  expect(resetRoot).not.toHaveBeenCalled();

  await act(async () => {
    navigationReady.value = true;
  });
  expect(resetRoot.mock.calls).toEqual(reset ? [reset] : []);
});
