import { useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { t } from "@/core/i18n/translator";
import { usePersistedState } from "@/core/storage/usePersistedState";
import type { StackNotification } from "@/features/orders/notices/NotificationStack";
import { getIconNameForBiometryType, useDeviceBiometryType } from "@/features/passkeys/biometry";
import { usePasskeyRegistrationPrompt } from "@/features/passkeys/prompt/usePasskeyRegistrationPrompt";
import { usePasskeyRegistration } from "@/features/passkeys/usePasskeyRegistration";
import { useIdentityData } from "@/network/session/useIdentityData";

const nobody: Record<string, boolean> = {};
/** The notice can come while the user is on another page. */
const pageType = PageType.AccountProfile;

interface PasskeyNotification {
  notification?: StackNotification;
  /** It may still come. */
  loading: boolean;
}

/** Invites who has no passkey to add one, until they have done it or sent the notice away. */
export function useAccountPasskeyNotification(): PasskeyNotification {
  const { reportEvent } = useQuillet();
  const { supportedBiometryType } = useDeviceBiometryType();
  const { registerPasskey } = usePasskeyRegistration({ pageType });
  const { currentUser } = useIdentityData();
  const isOn = useFeatureFlag(FeatureFlag.AccountPasskeyNotice, { valueIfUninitialized: false });
  const [dismissals, setDismissals] = usePersistedState("accountPasskeyNotificationDismissed", {
    defaultValue: nobody,
  });
  const userId = currentUser?.id;
  // Unknown until it is read.
  const isDismissed = !dismissals || (!!userId && dismissals[userId] === true);
  const prompt = usePasskeyRegistrationPrompt({ disabled: isDismissed || !isOn });
  // Once there is a passkey the notice still has to leave, and to be remembered.
  const [isRegistering, setRegistering] = useState(false);

  const loading = isOn && (!dismissals || prompt.loading);
  if (!isOn || !userId || isDismissed) return { loading };
  const isInvited = !prompt.loading && !prompt.credentialsQuerySkipped && prompt.shouldShowPrompt;
  if (!isInvited && !isRegistering) return { loading };

  const title = t("AccountV2.PasskeyNotification.Title");
  const about = {
    type: "interaction",
    uiComponentId: "passkey_account_notification",
    uiComponentDescription: title,
    pageType,
  } as const;
  const notification: StackNotification = {
    id: "passkey",
    title,
    iconName: getIconNameForBiometryType(supportedBiometryType),
    iconColor: "text-inverse",
    iconProps: { wrapperColor: "bg-fill-inverse", size: "m" },
    onImpression: () =>
      reportEvent({
        ...about,
        interactionType: InteractionType.PasskeyAccountNotificationImpression,
        isSystemEvent: true,
      }),
    async onPress() {
      reportEvent({
        ...about,
        interactionType: InteractionType.PasskeyAccountNotificationTapped,
        actionType: "tap",
        actionIntention: "add",
      });
      setRegistering(true);
      try {
        await registerPasskey();
        return { clearNotification: true };
      } catch {
        // The user has been told, and can try again.
        setRegistering(false);
        return { clearNotification: false };
      }
    },
    onClear(dismissed) {
      if (dismissed) {
        reportEvent({
          ...about,
          interactionType: InteractionType.PasskeyAccountNotificationDismiss,
          actionType: "tap",
          actionIntention: "skip",
        });
      }
      setDismissals((all) => ({ ...all, [userId]: true }));
    },
  };
  return { notification, loading };
}
