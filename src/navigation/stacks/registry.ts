import type {
  ParamListBase,
  RouteProp,
  ScreenListeners,
  StackNavigationState,
} from "@react-navigation/native";
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
} from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import type { PageParams } from "../pageViews/getPageViewConfig";

export interface ScreenProps {
  route: RouteProp<ParamListBase>;
  navigation: NativeStackNavigationProp<ParamListBase>;
}

/**
 * A screen that can be opened in every stack. A feature gives its own in its `screens.ts`:
 *
 *     export default [
 *       {
 *         name: "OrderManagement",
 *         getComponent: lazyScreen(() => import("./OrderScreen"), "OrderScreen"),
 *         initialParams: { pageType: PageType.OrderManagement, autoReportPageView: true },
 *         getId: ({ params }) => params?.orderId,
 *       },
 *     ] satisfies StackScreen[];
 *
 * `lazyScreen` loads the screen when it is first opened. In the browser each screen is a file of its own, so that the
 * first load doesn't grow with every feature: `screens.ts` imports no view, and what a screen exports for others to use
 * stands in another file.
 */
export interface StackScreen {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: a screen names the parameters that it takes.
  getComponent: (() => ComponentType<any>) & {
    /** In the browser, where each screen is a file of its own. */
    fetchFile?: () => Promise<unknown>;
  };
  options?: NativeStackNavigationOptions | ((props: ScreenProps) => NativeStackNavigationOptions);
  initialParams?: PageParams & { [name: string]: unknown };
  listeners?: (
    props: ScreenProps,
  ) => ScreenListeners<StackNavigationState<ParamListBase>, NativeStackNavigationEventMap>;
  /**
   * What the screen shows. Going from one to another of the same name opens a new screen where the ids differ;
   * without ids the screen on top only gets the new parameters.
   */
  // biome-ignore lint/suspicious/noExplicitAny: as above.
  getId?: (route: { params: any }) => string | undefined;
}

/** `src/app/screens.ts` adds to it what only the joined screens can tell. */
// biome-ignore lint/suspicious/noEmptyInterface: see above.
export interface Registered {}

/** What `navigate` and the like take. */
export type StackScreenName = Registered extends { screenName: infer Name extends string } ? Name : never;

let screens: readonly StackScreen[] = [];

/** Called once, by `src/app/screens.ts`. */
export function registerStackScreens(all: readonly StackScreen[]) {
  screens = all;
}

/** Whether every stack holds a screen of that name. */
export const isStackScreen = (name: string) => screens.some((screen) => screen.name === name);

/** The screens that every stack holds. */
export const useAnyStackScreens = () => ({ screens });
