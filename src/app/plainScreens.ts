import { PageType } from "@/core/currentPage/pageType";
import { PlainScreen } from "@/navigation/stacks/PlainScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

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
  plain("TovoCashMixedUsageOnboarding", PageType.TovoCashMixedUsageOnboarding, fullScreenModal),
];
