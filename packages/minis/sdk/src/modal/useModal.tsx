import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from "@react-navigation/native";
import { useContext } from "react";
import { useActions } from "@/core/state/hooks";
import { ModalContext } from "./ModalProvider";
import type { ShowModal } from "./modalStack";

/**
 * Gives the function that shows something over the mini's screens. It renders once, above the mini's own contexts:
 * pass what it needs by closure. Navigation is that of the screen that has opened it.
 */
export function useModal(): ShowModal {
  const stack = useContext(ModalContext);
  if (!stack) throw new Error("useModal must be used within a ModalProvider");
  const container = useContext(NavigationContainerRefContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  const showModal: ShowModal = (render, options) =>
    stack.showModal(
      (dismissModal) => (
        <NavigationContainerRefContext value={container}>
          <NavigationContext value={navigation}>
            <NavigationRouteContext value={route}>{render(dismissModal)}</NavigationRouteContext>
          </NavigationContext>
        </NavigationContainerRefContext>
      ),
      options,
    );
  return useActions(() => ({ showModal })).send.showModal;
}
