import { useEffect } from "react";
import { useGeoGateSheet } from "@/features/product/geo-gate/useGeoGateSheet";
import { DropEnterButton } from "@/features/product/registration/DropEnterButton";
import { DropRegistration } from "@/features/product/registration/DropRegistration";
import { DropRegistrationClosed } from "@/features/product/registration/DropRegistrationClosed";
import { DropRegistrationInfoRedesign } from "@/features/product/registration/DropRegistrationInfoRedesign";
import { DropNotificationsStep } from "./DropNotificationsStep";
import { DropSignInStep } from "./DropSignInStep";
import type { DropFlowStep } from "./dropFlow";
import type { ProductDropFragment } from "./productDrop.generated";
import type { DropState } from "./useDropProgress";

interface Props {
  productDrop: ProductDropFragment;
  rezeName: string;
  registrationToken?: string;
  state: DropState;
  /** Asks the server anew; the page follows its answer. */
  refetchDrop: () => Promise<ProductDropFragment | undefined>;
  onPassChallenge: (step: DropFlowStep) => void;
  /** Starts over with what the server says now. */
  onResetFlow: () => void;
  onPressPrivacy?: () => void;
}

export function DropsSectionInner({ state, onPassChallenge, onPressPrivacy, ...step }: Props) {
  const { productDrop, rezeName, onResetFlow } = step;
  const enterButton = { productDrop, rezeName, onPressPrivacy };
  switch (state) {
    case "enterButton":
      return <DropEnterButton {...enterButton} onPress={() => onPassChallenge("enterButton")} />;
    case "signIn":
      return <DropSignInStep />;
    case "pushNotification":
      return <DropNotificationsStep onAnswer={() => onPassChallenge("pushNotification")} />;
    case "registration":
      return <DropRegistration {...step} />;
    case "registrationClosed":
      return <DropRegistrationClosed rezeName={rezeName} />;
    case "registered":
      return <DropRegistrationInfoRedesign productDrop={productDrop} state="registered" />;
    case "geoGate":
      return (
        <>
          <DropEnterButton {...enterButton} loading />
          <GeoGate productDrop={productDrop} onPassChallenge={onPassChallenge} onResetFlow={onResetFlow} />
        </>
      );
    default:
      return null;
  }
}

/** Its sheet opens by itself, and once: however it is closed, the steps start over. */
function GeoGate({
  productDrop,
  onPassChallenge,
  onResetFlow,
}: Pick<Props, "productDrop" | "onPassChallenge" | "onResetFlow">) {
  const { showGeoGateSheet } = useGeoGateSheet({ onPassChallenge, onResetFlow });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a newer answer opens no second sheet.
  useEffect(() => showGeoGateSheet({ productDrop }), []);
  return null;
}
