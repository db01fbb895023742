import { effect } from "@preact/signals-react";
import { useIsFocused, useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { type PageSearchContext, useCurrentPageData } from "@/core/currentPage/context";
import { useAppState } from "@/navigation/underCart/appState";

/** Tells the tab bar what its search entry searches while this screen is in front. */
export function TabBarContextSetter({
  searchTargetType,
  rezeId,
  rezeName,
  logoImageUrl,
  query,
}: Omit<PageSearchContext, "navigationRouteKey">) {
  const { key: navigationRouteKey } = useRoute();
  const isFocused = useIsFocused();
  const { pageSearchContext, setPageSearchContext } = useCurrentPageData();
  const { underCartState } = useAppState();

  useEffect(() => {
    if (!isFocused) return;
    const context = { searchTargetType, rezeId, rezeName, logoImageUrl, query, navigationRouteKey };
    // The cart searches nothing. When it closes, the screen is in front again.
    const end = effect(() => {
      if (!underCartState.value.open) setPageSearchContext(context);
    });
    return () => {
      end();
      // The next screen may have set its own by now, or it has none and is searched like all others.
      if (pageSearchContext.peek() === context) setPageSearchContext(undefined);
    };
  }, [
    isFocused,
    searchTargetType,
    rezeId,
    rezeName,
    logoImageUrl,
    query,
    navigationRouteKey,
    pageSearchContext,
    setPageSearchContext,
    underCartState,
  ]);
  return null;
}
