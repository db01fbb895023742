import { createNavigatorFactory, useIsFocused } from "@react-navigation/native";
import { createNativeStackNavigator, type NativeStackNavigatorProps } from "@react-navigation/native-stack";
import { useFocusAgain } from "@/platform/coverage";
import { ScreenBoundary } from "./ScreenBoundary";
import { ZoomedScreen, zoomIntoNewScreen } from "./zoomTransition";

const { Navigator } = createNativeStackNavigator();

const ExtendedNativeStackNavigator = (props: NativeStackNavigatorProps) => (
  <Navigator
    UNSTABLE_router={(router) => ({
      getStateForAction(state, action, options) {
        const next = router.getStateForAction(
          state,
          action,
          action.type === "PUSH" ? { ...options, routeGetIdList: {} } : options,
        );
        if (next) zoomIntoNewScreen(state, next);
        return next;
      },
    })}
    screenLayout={({ options, route, children }) => (
      <ZoomedScreen screen={route.key} options={options}>
        <ScreenBoundary hasHeader={options.headerShown !== false}>
          {children}
          <FocusAgain />
        </ScreenBoundary>
      </ZoomedScreen>
    )}
    {...props}
  />
);

/** After the screen's content: on the way back that has to be there first. */
function FocusAgain() {
  useFocusAgain(useIsFocused());
  return null;
}

/**
 * A native stack in which "push" always adds a screen, also where the stack holds the same one already, and in which
 * a screen that fails takes none of the others with it.
 */
export const createExtendedNativeStackNavigator = createNavigatorFactory(
  ExtendedNativeStackNavigator,
) as typeof createNativeStackNavigator;
