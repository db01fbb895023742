import { useMemo } from "react";
import type { HomePopup } from "@/features/home/popups/homePopup";
import { PasskeyInvitation } from "./PasskeyInvitation";
import { usePasskeyRegistrationPrompt } from "./usePasskeyRegistrationPrompt";
import { usePasskeyRegistrationPromptState } from "./usePasskeyRegistrationPromptState";

export const PASSKEY_REGISTRATION_SHEET_ID = "PasskeyRegistrationSheet";

/** The home screen's invitation to add a passkey. Whoever closes it, in whatever way, does not see it again. */
export function usePasskeyRegistrationPromptBottomSheet(): HomePopup {
  const { actions, userPromptState } = usePasskeyRegistrationPromptState();
  const { loading, shouldShowPrompt } = usePasskeyRegistrationPrompt({
    disabled: userPromptState?.promptType !== "drawer",
  });
  const status = loading ? "loading" : shouldShowPrompt ? "active" : "inactive";

  return useMemo(() => {
    const dismiss = () => actions.setPromptType("dismissed");
    return {
      id: PASSKEY_REGISTRATION_SHEET_ID,
      type: "sheet",
      status,
      render: ({ onDismiss }) => <PasskeyInvitation onShown={actions.trackImpression} onDone={onDismiss} />,
      dismiss,
      showSheetOptions: { onCancel: dismiss },
    };
  }, [status, actions]);
}
