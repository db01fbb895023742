import { createNavigatorFactory } from "@react-navigation/native";
import { createNativeStackNavigator, type NativeStackNavigatorProps } from "@react-navigation/native-stack";

const { Navigator } = createNativeStackNavigator();

const ExtendedNativeStackNavigator = (props: NativeStackNavigatorProps) => (
  <Navigator
    UNSTABLE_router={(router) => ({
      getStateForAction: (state, action, options) =>
        router.getStateForAction(
          state,
          action,
          action.type === "PUSH" ? { ...options, routeGetIdList: {} } : options,
        ),
    })}
    {...props}
  />
);

/** A native stack in which "push" always adds a screen, also where the stack holds the same one already. */
export const createExtendedNativeStackNavigator = createNavigatorFactory(
  ExtendedNativeStackNavigator,
) as typeof createNativeStackNavigator;
