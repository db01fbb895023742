import type { ParamListBase, RouteProp } from "@react-navigation/native";
import type { createNativeStackNavigator, NativeStackNavigationProp } from "@react-navigation/native-stack";
import { type ReactNode, useEffect, useMemo, useState } from "react";
import { counter } from "./counter";
import { Dynamic } from "./Dynamic";
import { type CallbackId, useSession } from "./session";
import { steer } from "./steer";
import type { ScreenNode } from "./types";

type NativeStack = ReturnType<typeof createNativeStackNavigator>;

const nextStackId = counter();
const stacks = new Map<number, NativeStack>();

/** Gives the id by which the page names the navigator in its trees. */
export function registerStack(stack: NativeStack) {
  const id = nextStackId();
  stacks.set(id, stack);
  return id;
}
export const getStack = (id: number) => stacks.get(id);

interface Props {
  $stack: number;
  navigatorChildren?: readonly ScreenNode[];
  children?: ReactNode;
}

/** The page's screens, one above the other. */
export function StackNavigator({ $stack, navigatorChildren = [], children: _, ...navigator }: Props) {
  const Stack = getStack($stack);
  // The navigator itself throws without any.
  if (!Stack || !navigatorChildren.length) return null;
  return (
    <Stack.Navigator {...navigator}>
      {navigatorChildren.map(({ id, props: { component, ...screen } }) => (
        <Stack.Screen key={id} {...screen}>
          {(shown: Omit<ScreenProps, "callbackId">) => (
            <RemoteScreen key={component} callbackId={component} {...shown} />
          )}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

interface ScreenProps {
  callbackId: CallbackId;
  route: RouteProp<ParamListBase>;
  navigation: NativeStackNavigationProp<ParamListBase>;
}

function RemoteScreen({ callbackId, route, navigation }: ScreenProps) {
  const session = useSession();
  const [handle, setHandle] = useState<CallbackId>();
  useEffect(() => {
    const id = session.callbacks.register((request) => steer(navigation, session, request));
    setHandle(id);
    return () => session.callbacks.deregister(id);
  }, [navigation, session]);
  const arg = useMemo(() => ({ route, navigation: handle }), [route, handle]);
  return <Dynamic callbackId={callbackId} arg={arg} />;
}
