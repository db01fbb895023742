import { isTovoE2E } from "@/core/build";
import { usePasskeyRegistrationPromptBottomSheet } from "@/features/passkeys/prompt/usePasskeyRegistrationPromptBottomSheet";
import { useTermsOfServiceAndPrivacyPolicySheet } from "@/features/terms/useTermsOfServiceAndPrivacyPolicySheet";
import { useHomePopup } from "./useHomePopup";

/** What the app has to say when the user comes home. */
export const HomeFeedScreenPopups = () => (isTovoE2E() ? null : <EnabledHomeFeedScreenPopups />);

function EnabledHomeFeedScreenPopups() {
  const terms = useTermsOfServiceAndPrivacyPolicySheet();
  const passkey = usePasskeyRegistrationPromptBottomSheet();
  useHomePopup([terms, passkey]);
  return null;
}
