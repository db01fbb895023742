import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import type { ComponentType } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { PageAwareAppThemeProvider } from "@/shared/components/theme/PageAwareAppThemeProvider";
import { useDarkModeEnabled } from "../switches";

export interface DynamicBottomTabBarProps extends BottomTabBarProps {
  onPressCart: () => void;
}

let getBar: (() => ComponentType<DynamicBottomTabBarProps>) | undefined;

/** The bar searches, and so a feature draws it, from the pieces in this folder. Called once, by `src/app/`. */
export function registerDynamicTabBar(getComponent: () => ComponentType<DynamicBottomTabBarProps>) {
  getBar = getComponent;
}

const HOME = [PageType.TovoHome];

/** The tab bar that carries the search input. It is as dark as home while it floats over that. */
export function DynamicBottomTabBar(props: DynamicBottomTabBarProps) {
  const { isDarkModeEnabled } = useDarkModeEnabled();
  const Bar = getBar?.();
  return (
    Bar && (
      <PageAwareAppThemeProvider forceTheme={isDarkModeEnabled ? "dark" : undefined} pageTypes={HOME}>
        <Bar {...props} />
      </PageAwareAppThemeProvider>
    )
  );
}
