import type { ReactNode } from "react";
import { useSharedValue } from "react-native-reanimated";
import { useConst } from "../state/hooks";
import { CurrentPageContext, DEFAULT_CURRENT_PAGE_CONTEXT } from "./context";
import { createCurrentPage } from "./createCurrentPage";

/** Keeps the record of where the user is. Mounted once, above all that reads it. */
export function CurrentPageProvider({ children }: { children: ReactNode }) {
  const sharedValues = {
    bottomTabBarColor: useSharedValue(DEFAULT_CURRENT_PAGE_CONTEXT.bottomTabBarColor.value),
    isScrolling: useSharedValue(false),
    isOverscrolled: useSharedValue(false),
    scrollPosition: useSharedValue(0),
    lastScrollEndPosition: useSharedValue(0),
  };
  const page = useConst(() => createCurrentPage(sharedValues));
  return <CurrentPageContext value={page}>{children}</CurrentPageContext>;
}
