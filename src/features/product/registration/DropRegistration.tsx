import { ProductDropRegisterUserErrorErrorCode } from "@app/schema";
import { useEffect, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { getRegistrationChallenge } from "@/features/product/drops/challenges";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import { useOnAppActivate } from "@/platform/appState";
import { useToast } from "@/shared/components/toast/useToast";
import { DropEnterButton, type DropEnterButtonProps } from "./DropEnterButton";
import { DropRegistrationInfoRedesign } from "./DropRegistrationInfoRedesign";
import { DropRegistrationRejected } from "./DropRegistrationRejected";
import { useFetchExponentially } from "./useFetchExponentially";
import { useProductDropRegister } from "./useProductDropRegister";

interface Props extends Omit<DropEnterButtonProps, "onPress" | "disabled" | "loading"> {
  registrationToken?: string;
  /** Asks how the registration stands; the page follows the answer. */
  refetchDrop: () => Promise<ProductDropFragment | undefined>;
  /** Once the server has answered. */
  onResetFlow: () => void;
}

const refusals: Partial<Record<string, string>> = {
  [ProductDropRegisterUserErrorErrorCode.NOT_ACTIVE]: "NotActive",
  [ProductDropRegisterUserErrorErrorCode.NOT_FOUND]: "NotFound",
  [ProductDropRegisterUserErrorErrorCode.REGISTRATION_CLOSED]: "Closed",
  [ProductDropRegisterUserErrorErrorCode.USER_NOT_VERIFIED]: "NotVerified",
};

/** Registers the buyer, and shows what came of it. */
export function DropRegistration({ registrationToken, refetchDrop, onResetFlow, ...enterButton }: Props) {
  const { productDrop, rezeName, consent } = enterButton;
  const registration = getRegistrationChallenge(productDrop);
  const { register } = useProductDropRegister({ id: productDrop.id, registrationToken, consent });
  const { fetchExponentially } = useFetchExponentially();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const { reportEvent } = useQuillet();
  // Who gets here has pressed the button to enter.
  const hasEntered = registration?.state === "notStarted";
  const [isChecking, setChecking] = useState(hasEntered);

  const { send } = useActions(() => ({
    async register() {
      setChecking(true);
      try {
        const answer = await register();
        if (!answer) throw new Error("No answer to a drop's registration");
        const [refusal] = answer.userErrors;
        if (refusal) {
          const reason = refusals[refusal.code ?? ""] ?? "Other";
          showError(t(`Products.Drops.RegistrationInfo.Refused.${reason}`));
        } else {
          await fetchExponentially({ fetch: send.isDecided });
        }
        onResetFlow();
      } catch (error) {
        bugsnag.warn(error);
        showErrorWithNetworkCheck(t("Products.Drops.RegistrationInfo.Refused.Other"));
      }
      setChecking(false);
    },
    async isDecided() {
      reportEvent({ type: "interaction", interactionType: InteractionType.ProductDropsSectionRefetch });
      return getRegistrationChallenge(await refetchDrop())?.state !== "pending";
    },
  }));
  // The store can take hours to decide.
  useOnAppActivate(() => {
    if (registration?.state === "pending" && !isChecking) onResetFlow();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a failure the buyer decides whether to try again.
  useEffect(() => {
    if (hasEntered) void send.register();
  }, []);

  if (isChecking) return <DropRegistrationInfoRedesign productDrop={productDrop} state="checking" />;
  switch (registration?.state) {
    case "pending":
    case "registered":
      return <DropRegistrationInfoRedesign productDrop={productDrop} state={registration.state} />;
    case "rejected":
      return (
        <DropRegistrationRejected
          rezeName={rezeName}
          onPress={registration.canRetry ? send.register : undefined}
        />
      );
    case "notStarted":
    case "invalid":
      return <DropEnterButton {...enterButton} onPress={send.register} />;
    default:
      return null;
  }
}
