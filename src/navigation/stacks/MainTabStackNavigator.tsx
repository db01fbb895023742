import type { TabName } from "@/core/currentPage/context";
import { SharedStack } from "./SharedStack";
import { useDefaultStackScreenOptions } from "./useDefaultStackScreenOptions";

interface Props {
  tabNavigatorId: TabName;
  initialRouteName: string;
}

/** The stack inside a tab. */
export const MainTabStackNavigator = ({ tabNavigatorId, initialRouteName }: Props) => (
  <SharedStack
    id={tabNavigatorId}
    initialRouteName={initialRouteName}
    screenOptions={useDefaultStackScreenOptions()}
  />
);
