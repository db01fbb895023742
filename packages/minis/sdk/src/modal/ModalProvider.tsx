import { NavigationContext } from "@react-navigation/native";
import { createContext, type ReactNode, useContext, useEffect } from "react";
import { Modal, Platform, StyleSheet, View } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useActions, useConst } from "@/core/state/hooks";
import { onBackButton } from "@/platform/backButton";
import { useInert } from "@/platform/coverage";
import { ModalView } from "./ModalView";
import { createModalStack, type ShowModal } from "./modalStack";

export const ModalContext = createContext<{ showModal: ShowModal } | null>(null);

interface Props {
  children: ReactNode;
  /** For a mini that is only a part of a screen: its modals lie over the whole of it. */
  presentInsideNativeModal?: boolean;
}

/** Draws a mini's modals over its screens. */
export function ModalProvider({ children, presentInsideNativeModal = false }: Props) {
  const stack = useConst(createModalStack);
  const screen = useContext(NavigationContext);
  const modals = stack.modals.value;
  const topIndex = modals.findLastIndex(({ closing }) => !closing);
  const isCovered = topIndex >= 0;
  const ref = useInert(isCovered);

  const { send } = useActions(() => ({
    pressBack() {
      // A page of the app that the mini has opened lies over its modals.
      const top = modals[topIndex];
      if (!top || screen?.isFocused() === false) return false;
      stack.close(top.id, "animated");
      return true;
    },
  }));
  // A new handler is asked before those of the mini's screens.
  useEffect(() => (isCovered ? onBackButton(send.pressBack) : undefined), [isCovered, send]);

  const views = modals.map((modal, index) => (
    <ModalView key={modal.id} modal={modal} stack={stack} isOnTop={index >= topIndex} />
  ));
  return (
    <ModalContext value={stack}>
      <View
        ref={ref}
        style={!presentInsideNativeModal && styles.filling}
        {...(isCovered && hideFromAccessibility(true))}
      >
        {children}
      </View>
      {modals.length > 0 && !presentInsideNativeModal && (
        <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
          {views}
        </View>
      )}
      {modals.length > 0 && presentInsideNativeModal && (
        <Modal
          transparent
          visible
          statusBarTranslucent
          navigationBarTranslucent
          // Phones tell only the window of the back button, and browsers both.
          onRequestClose={Platform.OS === "web" ? undefined : () => void send.pressBack()}
        >
          <GestureHandlerRootView style={styles.filling}>{views}</GestureHandlerRootView>
        </Modal>
      )}
    </ModalContext>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
