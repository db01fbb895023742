// Joins the screens that every stack can open.
import { registerStackScreens, type StackScreen, type StackScreenName } from "@/navigation/stacks/registry";
import * as features from "./featureScreens";

declare module "@/navigation/stacks/registry" {
  interface Registered {
    screenName: (typeof features)[keyof typeof features][number]["name"];
  }
}

export const screens: readonly StackScreen[] = Object.values(features).flat();
registerStackScreens(screens);

const openFromHome: readonly string[] = ["Product.Details", "Store.Index"] satisfies StackScreenName[];

/** In the browser screens are files of their own: gets those of what people mostly open next. */
export function fetchNextScreens() {
  for (const { name, getComponent } of screens) {
    // A file that doesn't come is asked for again when its screen opens.
    if (openFromHome.includes(name)) getComponent.fetchFile?.().catch(() => undefined);
  }
}
