import { CommonActions, type RouteProp } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { useEffect, useMemo } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import type { MiniAppParams } from "@/shop/minis/miniAppParams";
import { MiniAppContextProvider } from "../MiniAppContextProvider";
import { MiniAppIDSetter } from "../MiniAppIDSetter";
import { MiniAppViewer } from "./MiniAppViewer";
import { remoteMiniParamsOf } from "./remoteMiniParamsOf";

type Routes = { MiniApp: MiniAppParams };

interface Props {
  route: RouteProp<Routes, "MiniApp">;
  navigation: NativeStackNavigationProp<Routes, "MiniApp">;
}

/** The screen of a mini. */
export function MiniAppWrapper({ route: { key, params }, navigation }: Props) {
  // Here the mini still hears it.
  useEffect(
    () => navigation.addListener("beforeRemove", () => produceEventBusEvent("mini_app_closed")),
    [navigation],
  );
  const { send } = useActions(() => ({
    /** Takes this mini away, whatever has opened above it meanwhile. */
    leave() {
      const stack = navigation.getState();
      if (!stack.routes.some((route) => route.key === key)) return;
      navigation.dispatch({ ...CommonActions.goBack(), source: key, target: stack.key });
    },
  }));
  return (
    <MiniAppContextProvider
      id={params.id}
      encodedDevParams={params.encodedDevParams}
      remoteMiniParams={useMemo(() => remoteMiniParamsOf(params), [params])}
      initialUrl={params.initialUrl}
      entryPoint={params.entryPoint}
      entryPointKey={params.entryPointKey}
      entryPointParams={params.entryPointParams}
      extensionContext={params.extensionContext}
      extensionData={params.extensionData}
    >
      <MiniAppIDSetter />
      <MiniAppViewer
        autoReportPageView={params.autoReportPageView}
        pageValue={params.pageValue}
        referral={{ pageType: params.referringPageName, pageValue: params.referringPageValue }}
        onClosed={send.leave}
      />
    </MiniAppContextProvider>
  );
}
