import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { registerDynamicTabBar } from "@/navigation/tabs/dynamic/DynamicBottomTabBar";

// Most users have the other tab bar, and need not load this one.
registerDynamicTabBar(
  lazyScreen(() => import("@/features/agent/tab-bar/SearchingTabBar"), "SearchingTabBar", null),
);
