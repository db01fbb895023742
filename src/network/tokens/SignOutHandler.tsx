import { effect, type ReadonlySignal, useSignal } from "@preact/signals-react";
import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import { useEffect } from "react";
import { onSignOutSignal } from "./signOutSignal";

interface Props {
  /** Empty until the container exists. */
  navContainer: ReadonlySignal<NavigationContainerRef<ParamListBase> | null | undefined>;
  navigationReady: ReadonlySignal<boolean>;
}

/** These end a lost session by themselves. */
const SCREENS_THAT_SIGN_OUT = ["AppBoot", "SignOut"];

/** Its one key keeps the screen from starting over when a second signal comes right behind the first. */
export const SIGN_OUT_ROUTE = { name: "SignOut", key: "SignOut" };

/** Brings the user to the sign-out screen when the server no longer knows the session. */
export function SignOutHandler({ navContainer, navigationReady }: Props) {
  const isPending = useSignal(false);

  useEffect(
    () =>
      onSignOutSignal(() => {
        isPending.value = true;
      }),
    [isPending],
  );

  useEffect(
    () =>
      effect(() => {
        const container = navContainer.value;
        if (!isPending.value || !container || !navigationReady.value) return;
        isPending.value = false;
        const route = container.getCurrentRoute()?.name ?? "";
        if (SCREENS_THAT_SIGN_OUT.includes(route)) return;
        container.resetRoot({ index: 0, routes: [SIGN_OUT_ROUTE] });
      }),
    [navContainer, navigationReady, isPending],
  );
  return null;
}
