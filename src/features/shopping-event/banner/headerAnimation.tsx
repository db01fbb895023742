import { type Signal, signal } from "@preact/signals-react";
import { createContext, type ReactNode, useContext } from "react";
import { makeMutable, type SharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useConst } from "@/core/state/hooks";
import { useShoppingEvent } from "@/features/shopping-event/useShoppingEvent";

/** The heights of the shopping event's banner. The banner writes them, and the home header follows. */
interface HomeHeaderAnimation {
  /** On the screen now. */
  animatedShoppingEventBannerHeight: SharedValue<number>;
  /** With nothing scrolled away. */
  contentShoppingEventBannerHeight: SharedValue<number>;
  /** The room that the feed leaves for it. */
  bannerHeight: Signal<number>;
}

const heights = (shownHeight: number): HomeHeaderAnimation => ({
  animatedShoppingEventBannerHeight: makeMutable(shownHeight),
  contentShoppingEventBannerHeight: makeMutable(0),
  bannerHeight: signal(0),
});

export const HomeHeaderAnimationContext = createContext(heights(0));

export const useHomeHeaderAnimation = () => useContext(HomeHeaderAnimationContext);

export function HomeHeaderAnimationProvider({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const { topBannerEnabled } = useShoppingEventBannerEnabled();
  const animation = useConst(() => heights(topBannerEnabled ? top : 0));
  return <HomeHeaderAnimationContext value={animation}>{children}</HomeHeaderAnimationContext>;
}

/** Where the running shopping event asks for its banner: on home, and on the pages to explore. */
export function useShoppingEventBannerEnabled() {
  const discovery = useShoppingEvent().shoppingEvent?.discovery;
  return {
    topBannerEnabled: !!discovery?.topBannerEnabled,
    topBannerOnExploreAndCategoryPagesEnabled: !!discovery?.topBannerOnExploreAndCategoryPagesEnabled,
  };
}
