import { PageType } from "@/core/currentPage/pageType";
import { leadAboveMini } from "@/navigation/stacks/aboveMini";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import type { MiniAppParams } from "@/shop/minis/miniAppParams";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { MiniAppModals } from "./MiniAppModals";
import { MiniAppScreen } from "./MiniAppScreen";

const Stack = createExtendedNativeStackNavigator();

/** Whoever opens a mini tells how its page view is reported: what a developer tries out is no visit. */
interface Props extends Pick<MiniAppParams, "autoReportPageView" | "pageValue"> {
  /** Where the user comes from. */
  referral: { pageType?: string; pageValue?: string };
  onClosed: () => void;
}

/** The mini, and above it what it opens of the app. */
export function MiniAppViewer({ autoReportPageView, pageValue, referral, onClosed }: Props) {
  const { handle } = useMiniAppContext(true);
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, contentStyle: { backgroundColor: "transparent" } }}
      UNSTABLE_router={(router) => ({
        getStateForAction: (state, action, options) =>
          router.getStateForAction(state, leadAboveMini(action), options),
      })}
    >
      <Stack.Screen
        name="mini"
        initialParams={{
          pageType: PageType.MiniViewer,
          pageValue: pageValue ?? handle,
          autoReportPageView,
          referral,
        }}
      >
        {() => <MiniAppScreen onClosed={onClosed} />}
      </Stack.Screen>
      <Stack.Screen name="MiniAppModals" component={MiniAppModals} />
    </Stack.Navigator>
  );
}
