import { useSignalEffect } from "@preact/signals-react";
import { createContext, useContext } from "react";
import { useSharedValue } from "react-native-reanimated";
import type { CollapsibleManager } from "./CollapsibleManager";

export const CollapsibleContext = createContext<CollapsibleManager | undefined>(undefined);

export function useCollapsibleManager() {
  const manager = useContext(CollapsibleContext);
  if (!manager) throw new Error("useCollapsibleManager must be used within a Collapsible");
  return manager;
}

/** Whether it is collapsed, for animations. */
export function useCollapsibleSharedValue(manager: CollapsibleManager) {
  const collapsed = useSharedValue(manager.collapsed.peek());
  useSignalEffect(() => collapsed.set(manager.collapsed.value));
  return collapsed;
}
