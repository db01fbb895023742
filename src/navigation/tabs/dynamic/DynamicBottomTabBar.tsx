import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import type { ComponentType } from "react";

export interface DynamicBottomTabBarProps extends BottomTabBarProps {
  onPressCart: () => void;
}

let getBar: (() => ComponentType<DynamicBottomTabBarProps>) | undefined;

/** The bar searches, and so a feature draws it, from the pieces in this folder. Called once, by `src/app/`. */
export function registerDynamicTabBar(getComponent: () => ComponentType<DynamicBottomTabBarProps>) {
  getBar = getComponent;
}

/** The tab bar that carries the search input. */
export function DynamicBottomTabBar(props: DynamicBottomTabBarProps) {
  const Bar = getBar?.();
  return Bar ? <Bar {...props} /> : null;
}
