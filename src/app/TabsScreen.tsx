import { useEffect } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { whenIdle } from "@/core/lib/whenIdle";
import { sharedSlot } from "@/core/state/sharedState";
import { useBuyerTokenFromLink } from "@/features/onboarding/buyer-token/useBuyerTokenFromLink";
import { useDeferredOSPToken } from "@/features/onboarding/buyer-token/useDeferredOSPToken";
import { usePersistentOnboarding } from "@/features/onboarding/flow/usePersistentOnboarding";
import { useConfirmPayPrompt } from "@/features/pay/confirmPrompt/useConfirmPayPrompt";
import { MainNavigator } from "@/navigation/tabs/MainNavigator";
import { useInert } from "@/platform/coverage";
import { Box } from "@/shared/components/box/Box";
import "./dynamicTabBar";
import { fetchNextScreens } from "./screens";

const hasTabs = sharedSlot("appBootNavigationCompleted", undefined);

/** The root route "App": the tabs, and what features do as long as the user is inside the app. */
export function TabsScreen() {
  useConfirmPayPrompt(PageType.HomeTab);
  // However the user came here: until then links leave their orders to the onboarding.
  usePersistentOnboarding("completed");
  useBuyerTokenFromLink();

  const { getPageType } = useCurrentPageData();
  const { readDeferredOSPToken } = useDeferredOSPToken({ pageType: getPageType() });
  useEffect(() => {
    void readDeferredOSPToken();
  }, [readDeferredOSPToken]);

  // Also after onboarding: links that came before the router wait for it.
  useEffect(() => {
    hasTabs.value = true;
  }, []);

  // Home itself comes first.
  useEffect(() => whenIdle(fetchNextScreens), []);

  // A mini lies over them without hiding them.
  const isCovered = !useIsScreenFocused();
  return (
    <Box ref={useInert(isCovered)} flex={1} {...(isCovered && hideFromAccessibility(true))}>
      <MainNavigator />
    </Box>
  );
}
