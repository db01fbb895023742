import { PageType } from "@/core/currentPage/pageType";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";

const Stack = createExtendedNativeStackNavigator();

/** Confirms the wallet's phone number over whatever the user was doing. */
// TODO(pay): the screens that set a new number.
export const PayVerificationFullScreenNavigator = () => (
  <Stack.Navigator screenOptions={useDefaultStackScreenOptions()}>
    <Stack.Screen
      name="PayVerifyCodeAccelerated"
      getComponent={lazyScreen(
        () => import("./PayEnterVerificationCodeAcceleratedScreen"),
        "PayEnterVerificationCodeAcceleratedScreen",
      )}
      initialParams={{ pageType: PageType.PayEnterVerificationCode, autoReportPageView: true }}
    />
  </Stack.Navigator>
);
