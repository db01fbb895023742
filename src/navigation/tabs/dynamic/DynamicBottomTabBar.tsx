import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { type ComponentType, Suspense } from "react";

export interface DynamicBottomTabBarProps extends BottomTabBarProps {
  onPressCart: () => void;
}

let Bar: ComponentType<DynamicBottomTabBarProps> | undefined;

/** The bar searches, and so a feature draws it, from the pieces in this folder. Called once, by `src/app/`. */
export function registerDynamicTabBar(component: ComponentType<DynamicBottomTabBarProps>) {
  Bar = component;
}

/** The tab bar that carries the search input. */
export const DynamicBottomTabBar = (props: DynamicBottomTabBarProps) => (
  <Suspense>{Bar && <Bar {...props} />}</Suspense>
);
