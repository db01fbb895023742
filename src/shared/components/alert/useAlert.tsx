import { useMemo } from "react";
import { ScrollView } from "react-native";
import { useModal } from "@/shared/components/modal/useModal";
import { AlertBox, type AlertParams } from "./AlertBox";

/** Asks or tells the user something that has to be answered before the app goes on. */
export function useAlert() {
  const showModal = useModal();
  return useMemo(
    () => ({
      /** Gives what closes the alert without an answer. */
      showAlert: (alert: AlertParams) =>
        showModal(
          (dismissModal) => (
            // Over an open keyboard, the first tap on a button would only close that.
            <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={{ flexGrow: 0 }}>
              <AlertBox testID="MODAL_ALERT_BOX" {...alert} onAction={dismissModal} />
            </ScrollView>
          ),
          {
            containerStyle: { justifyContent: "center" },
            animationType: "fade",
            onBackdropPress: alert.onCancel,
            onBackButtonPress: alert.onCancel,
            // Pages wait for the answer, such as a payment that can be tried again.
            onSwipeDismiss: alert.onCancel,
            onSwipeDismissWithKeyboard: alert.onCancel,
          },
        ),
    }),
    [showModal],
  );
}
