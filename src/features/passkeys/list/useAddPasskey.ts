import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { usePhoneVerificationStart } from "@/features/pay/verification/usePhoneVerificationStart";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { usePasskeyRegistration } from "../usePasskeyRegistration";

/** Adds a passkey; who still has to confirm the wallet's phone number does so first. */
export function useAddPasskey({ mustConfirmPhone }: { mustConfirmPhone: boolean }) {
  const navigation = useTovoNavigation();
  const { registerPasskey } = usePasskeyRegistration({ pageType: PageType.AccountLogin });
  const { sendCode } = usePhoneVerificationStart({ mode: "confirm", showErrorWhenSendingFails: true });
  const isConfirming = useRef(false);

  const { send } = useActions(() => ({
    // It has told the user how it went.
    register: () => registerPasskey().catch(() => undefined),
    async addPasskey() {
      if (!mustConfirmPhone) return send.register();
      const [completionToken, phoneNumber] = (await sendCode().catch(() => undefined)) ?? [];
      if (!phoneNumber || !navigation.isFocused()) return;
      isConfirming.current = true;
      navigation.navigate("Modals", {
        screen: "PasskeyPhoneVerification",
        params: { completionToken, phoneNumber },
      });
    },
  }));
  // Who comes back without a code has none added when they confirm the number later, somewhere else.
  useFocusEffect(
    useCallback(() => {
      isConfirming.current = false;
    }, []),
  );
  useEventBusConsumer({
    eventId: "pay_phone_number_confirmed",
    observer: () => {
      if (!isConfirming.current) return;
      isConfirming.current = false;
      void send.register();
    },
  });
  return send.addPasskey;
}
