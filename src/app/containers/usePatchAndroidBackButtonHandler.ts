import { useEffect } from "react";
import { BackHandler, Platform } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";

type Listen = typeof BackHandler.addEventListener;

/** On Android, reports the presses of the back button that nothing in the app reacts to. */
export function usePatchAndroidBackButtonHandler() {
  const { reportEvent } = useQuillet();
  useEffect(() => {
    if (Platform.OS !== "android") return;
    const listen = BackHandler.addEventListener;

    /** One press asks several handlers in turn, until one of them reacts. */
    let press: { isHandled: boolean } | undefined;
    const follow = (answer: boolean | null | undefined) => {
      if (press) {
        press.isHandled ||= Boolean(answer);
        return;
      }
      if (answer !== false) return;
      const begun = { isHandled: false };
      press = begun;
      queueMicrotask(() => {
        press = undefined;
        if (begun.isHandled) return;
        reportEvent({
          type: "interaction",
          interactionType: InteractionType.NavigationBackPressed,
          interactionValue: "hardware_back_button",
        });
      });
    };

    const patched: Listen = (name, handler) =>
      listen.call(
        BackHandler,
        name,
        name === "hardwareBackPress"
          ? (...press) => {
              const answer = handler(...press);
              follow(answer);
              return answer;
            }
          : handler,
      );
    BackHandler.addEventListener = patched;
    return () => {
      BackHandler.addEventListener = listen;
    };
  }, [reportEvent]);
}
