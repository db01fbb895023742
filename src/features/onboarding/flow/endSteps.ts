import { UserOnboardingEntryPointEnum, UserOnboardingStepEnum } from "@app/schema";
import type { TabName } from "@/core/currentPage/context";

const { ACCOUNT_SCREEN, HOME, ORDERS_SCREEN, TOVO_WEEK } = UserOnboardingStepEnum;

const endSteps: readonly string[] = [ACCOUNT_SCREEN, HOME, ORDERS_SCREEN, TOVO_WEEK];

/** Whether the onboarding is over, and the name says where the user goes. */
export const isSmartOnboardingEndStep = (step: string) => endSteps.includes(step);

export const isSmartOnboardingBrandUpliftStep = (step: string) => step.endsWith("_BRAND_UPLIFT");

const entryPointToEndStepMap: { [entryPoint: string]: UserOnboardingStepEnum } = {
  [UserOnboardingEntryPointEnum.ACCOUNT_SCREEN]: ACCOUNT_SCREEN,
  [UserOnboardingEntryPointEnum.ORDERS_SCREEN]: ORDERS_SCREEN,
  [UserOnboardingEntryPointEnum.TOVO_WEEK]: TOVO_WEEK,
};

/** Brings the user back to where they went in. */
export const endStepOf = (entryPoint: UserOnboardingEntryPointEnum | undefined) =>
  entryPointToEndStepMap[entryPoint ?? ""] ?? HOME;

/** Whether the user came from inside the app, and can go back there. */
export const isFromInsideTheApp = (entryPoint: UserOnboardingEntryPointEnum | undefined) =>
  entryPoint !== undefined && entryPoint !== UserOnboardingEntryPointEnum.APP_BOOT;

export const leadsHome = (endStep: UserOnboardingStepEnum) =>
  endStep !== ACCOUNT_SCREEN && endStep !== ORDERS_SCREEN;

/** What the root stack holds from then on. The tab is the one that the user was in before. */
export function rootRouteOf(endStep: UserOnboardingStepEnum, tab?: TabName) {
  switch (endStep) {
    case ACCOUNT_SCREEN:
      if (tab === "Account") return { name: "App", params: { screen: "Account" } };
      // With home beneath it.
      return {
        name: "App",
        params: { screen: "Home", params: { screen: "Account.Home", initial: false } },
      };
    case ORDERS_SCREEN:
      return { name: "App", params: { screen: "Orders" } };
    default:
      return { name: "App", params: { screen: "Home" } };
  }
}
