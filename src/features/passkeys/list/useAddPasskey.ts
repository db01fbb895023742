import { useRef } from "react";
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
