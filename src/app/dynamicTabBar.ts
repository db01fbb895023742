import { lazy } from "react";
import { registerDynamicTabBar } from "@/navigation/tabs/dynamic/DynamicBottomTabBar";

// Most users have the other tab bar, and need not load this one.
registerDynamicTabBar(lazy(() => import("@/features/search/tab-bar/SearchingTabBar")));
