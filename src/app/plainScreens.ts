import { PageType } from "@/core/currentPage/pageType";
import { PlainScreen } from "@/navigation/stacks/PlainScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { withCustomizableAnimation } from "@/navigation/stacks/withCustomizableAnimation";

const plain = <const Name extends string>(
  name: Name,
  pageType?: PageType,
  { initialParams, ...entry }: Omit<Partial<StackScreen>, "name"> = {},
): StackScreen & { name: Name } => ({
  name,
  getComponent: () => PlainScreen,
  initialParams: { pageType, autoReportPageView: pageType !== undefined, ...initialParams },
  ...entry,
});

const fullScreenModal: Pick<StackScreen, "options"> = {
  options: { headerShown: false, presentation: "fullScreenModal" },
};

/** Screens whose feature is not built yet. One that a feature gives takes the place of its plain one. */
export const plainScreens = [
  // TODO(rewards)
  plain("Shops.Boosted", PageType.BoostedShops, {
    options: withCustomizableAnimation({
      headerTransparent: true,
      headerStyle: { backgroundColor: "transparent" },
    }),
  }),
  plain("TovoCashMixedUsageOnboarding", PageType.TovoCashMixedUsageOnboarding, fullScreenModal),
];
