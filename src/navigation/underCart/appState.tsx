import { computed, signal } from "@preact/signals-react";
import { NavigationRouteContext } from "@react-navigation/native";
import { createContext, type ReactNode, useContext } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useConst } from "@/core/state/hooks";
import { registerNavigation } from "@/observability/screens/registerNavigation";
import { randomUUID } from "@/platform/random";

/** The cart lies under the tabs and is no screen of a stack, so it has a route of its own. */
export const UNDERCART_ROUTE = {
  key: `Cart.Index.${randomUUID()}`,
  name: "Cart.Index",
  params: { autoReportPageView: true, pageType: PageType.CartList },
} as const;

/** True inside the cart that lies under the tabs. */
export const useInUnderCart = () => useContext(NavigationRouteContext)?.key === UNDERCART_ROUTE.key;

interface UnderCartState {
  open: boolean;
  /** The user has dragged it closed. */
  closedManually: boolean;
  /** For the cart's screen. */
  params?: object;
}

function createAppState() {
  const underCart = signal<UnderCartState>({ open: false, closedManually: false });
  const isTabBarVisible = signal(true);
  return {
    underCartState: computed(() => underCart.value),
    tabBarVisible: computed(() => isTabBarVisible.value),

    openUnderCart(params?: object) {
      // First, or the cart's own drawing would not be measured from here.
      registerNavigation(UNDERCART_ROUTE.key);
      underCart.value = { open: true, closedManually: false, params };
    },
    closeUnderCart(closedManually = false) {
      underCart.value = { open: false, closedManually };
    },
    showTabBar() {
      isTabBarVisible.value = true;
    },
    hideTabBar() {
      isTabBarVisible.value = false;
    },
  };
}

const AppStateContext = createContext<ReturnType<typeof createAppState> | null>(null);

export function AppStateProvider({ children }: { children: ReactNode }) {
  return <AppStateContext value={useConst(createAppState)}>{children}</AppStateContext>;
}

/** The cart under the tabs, and whether the tab bar shows. */
export function useAppState() {
  const state = useContext(AppStateContext);
  if (!state) throw new Error("useAppState must be used within an AppStateProvider");
  return state;
}
