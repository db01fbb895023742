import type { UserOnboardingEntryPointEnum } from "@app/schema";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useWebSignIn } from "@/navigation/links/router/useWebSignIn";

/** Lets a guest sign in, and come back to where they began. */
// TODO(onboarding): by the steps that the server chooses, from the entry point.
export function useNavigateToSmartOnboarding() {
  const signIn = useWebSignIn();
  const { getPageType } = useCurrentPageData();
  // It tells of its failures itself.
  return async (_entryPoint?: UserOnboardingEntryPointEnum) => {
    await signIn({ pageType: getPageType() });
  };
}
