import type { NavigationAction, ParamListBase } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { counter } from "./counter";
import { Dynamic } from "./Dynamic";
import type { CallbackId, Session } from "./session";

type Navigation = NativeStackNavigationProp<ParamListBase>;
type NavigationEvent = Parameters<Navigation["addListener"]>[0];

type Request =
  | { type: "navigate" | "push" | "replace"; name: string; params?: object }
  | { type: "goBack" | "pop" | "popToTop" }
  | { type: "dispatch"; action: NavigationAction }
  | { type: "addListener" | "removeListener"; event: NavigationEvent; callback: CallbackId }
  | { type: "setOptions"; options: { headerRight?: CallbackId | null } };

const nextHeader = counter();

/** Does what the page wants of one of its screens. */
export function steer(navigation: Navigation, { subscriptions, remoteCallback }: Session, request: Request) {
  switch (request.type) {
    case "navigate":
      return navigation.navigate(request.name, request.params);
    case "push":
      return navigation.push(request.name, request.params);
    case "replace":
      return navigation.replace(request.name, request.params);
    case "goBack":
    case "pop":
    case "popToTop":
      return navigation[request.type]();
    case "dispatch":
      return navigation.dispatch(request.action);
    case "addListener":
    case "removeListener": {
      const { type, event, callback } = request;
      subscriptions.get(callback)?.();
      subscriptions.delete(callback);
      if (type === "removeListener") return;
      subscriptions.set(
        callback,
        navigation.addListener(event, (happened) => remoteCallback(callback, happened)),
      );
      return;
    }
    case "setOptions": {
      const { headerRight, ...options } = request.options;
      const header = nextHeader();
      navigation.setOptions({
        ...options,
        headerRight:
          headerRight == null ? undefined : () => <Dynamic callbackId={headerRight} arg={header} />,
      });
    }
  }
}
