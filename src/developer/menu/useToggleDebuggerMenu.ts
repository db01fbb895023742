import { useEffect } from "react";
import { Platform } from "react-native";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { setPersistedState } from "@/core/storage/persistedState";
import { addDeveloperMenuItem } from "@/platform/developerMenu";
import { useInAppDebugger } from "../debugger/useInAppDebugger";

const toggle = (key: string) => setPersistedState<boolean>(key, (isOn) => !isOn);

/** Adds the app's own switches to the menu of development builds. */
export function useToggleDebuggerMenu() {
  const { debuggerEnabled, setDebuggerEnabled } = useInAppDebugger();
  const { send } = useActions(() => ({
    toggleDebugger: () => safeFireAndForget(() => setDebuggerEnabled(!debuggerEnabled)),
  }));
  useEffect(() => {
    addDeveloperMenuItem("Toggle App Debugger", send.toggleDebugger);
    addDeveloperMenuItem("Toggle Apdex Visualizer", () => toggle("apdexVisualizerEnabled"));
    if (Platform.OS === "ios") {
      addDeveloperMenuItem("Toggle Highlight Updates", () => toggle("highlightUpdatesEnabled"));
    }
  }, [send]);
}
