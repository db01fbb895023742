import { DefaultTheme, NavigationContainer, NavigationIndependentTree } from "@react-navigation/native";
import type { ReactNode } from "react";
import { CurrentPageContext, useCurrentPageData } from "@/core/currentPage/context";
import { useConst } from "@/core/state/hooks";
import { ignoreSecondTap } from "@/platform/secondTap";

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: "transparent" } };

/** Stands around a stack inside a sheet. Its screens are no pages: they belong to the page below the sheet. */
export function SheetNavigationTree({ children }: { children: ReactNode }) {
  const page = useCurrentPageData();
  const pageBelow = useConst(() => ({ ...page, getPageViewUuid: () => page.getPageViewUuid() }));
  return (
    <CurrentPageContext value={pageBelow}>
      <NavigationIndependentTree>
        <NavigationContainer
          theme={theme}
          documentTitle={{ enabled: false }}
          onStateChange={() => ignoreSecondTap()}
        >
          {children}
        </NavigationContainer>
      </NavigationIndependentTree>
    </CurrentPageContext>
  );
}
