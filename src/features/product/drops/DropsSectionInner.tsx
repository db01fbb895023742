import { useEffect } from "react";
import { useGeoGateSheet } from "@/features/product/geo-gate/useGeoGateSheet";
import { DropEnterButton } from "@/features/product/registration/DropEnterButton";
import { DropRegistration } from "@/features/product/registration/DropRegistration";
import { DropRegistrationClosed } from "@/features/product/registration/DropRegistrationClosed";
import type { DropConsent } from "@/features/product/registration/useDropConsent";
import { buttonSizeVariants } from "@/shared/components/buttons/buttonSizes";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { DropNotificationsStep } from "./DropNotificationsStep";
import { DropSignInStep } from "./DropSignInStep";
import type { DropFlowStep } from "./dropFlow";
import type { ProductDropFragment } from "./productDrop.generated";
import type { DropState } from "./useDropProgress";

interface Props extends DropConsent {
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

export function DropsSectionInner({
  state,
  registrationToken,
  refetchDrop,
  onPassChallenge,
  onResetFlow,
  ...enterButton
}: Props) {
  const { productDrop, rezeName } = enterButton;
  switch (state) {
    // Many ask when a drop opens, and the answer can take a while.
    case "notReady":
      return (
        <PlaceholderBox height={buttonSizeVariants.m.minHeight} borderRadius="radius-10" startTransparent />
      );
    case "enterButton":
      return <DropEnterButton {...enterButton} onPress={() => onPassChallenge("enterButton")} />;
    case "signIn":
      return <DropSignInStep />;
    case "pushNotification":
      return <DropNotificationsStep onAnswer={() => onPassChallenge("pushNotification")} />;
    // One card all the way: it takes on colour when the buyer is in.
    case "registration":
    case "registered":
      return (
        <DropRegistration
          {...enterButton}
          registrationToken={registrationToken}
          refetchDrop={refetchDrop}
          onResetFlow={onResetFlow}
        />
      );
    case "registrationClosed":
      return <DropRegistrationClosed rezeName={rezeName} />;
    case "geoGate":
      return (
        <>
          <DropEnterButton {...enterButton} loading />
          <GeoGate
            productDrop={productDrop}
            refetchDrop={refetchDrop}
            onPassChallenge={onPassChallenge}
            onResetFlow={onResetFlow}
          />
        </>
      );
    default:
      return null;
  }
}

/** Its sheet opens by itself, and once: however it is closed, the steps start over. */
function GeoGate({
  productDrop,
  ...steps
}: Pick<Props, "productDrop" | "refetchDrop" | "onPassChallenge" | "onResetFlow">) {
  const { showGeoGateSheet } = useGeoGateSheet(steps);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a newer answer opens no second sheet.
  useEffect(() => showGeoGateSheet({ productDrop }), []);
  return null;
}
