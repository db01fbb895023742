import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { productImageWidth } from "@/features/product/data/productImageWidth";
import { getRegistrationChallenge } from "@/features/product/drops/challenges";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import { useMutation } from "@/network/hooks/useMutation";
import { DropRegistrationInfoRedesign } from "./DropRegistrationInfoRedesign";
import { DropRegistrationRejected } from "./DropRegistrationRejected";
import { ProductDropRegisterDocument } from "./dropRegistration.generated";

interface Props {
  productDrop: ProductDropFragment;
  rezeName: string;
  /** Of the link that the buyer came by. Each drop has its own. */
  registrationToken?: string;
  /** Asks how the registration stands; the card follows the answer. */
  refetchDrop: () => Promise<ProductDropFragment | undefined>;
  /** Once it is decided. */
  onResetFlow: () => void;
}

/** Registers the buyer, and shows what came of it. */
// TODO(product): asks again until the store has decided, sends the buyer's consent, and tells why it was refused.
export function DropRegistration({ productDrop, rezeName, registrationToken, onResetFlow }: Props) {
  const [sendRegistration, { loading }] = useMutation(ProductDropRegisterDocument);
  const registration = getRegistrationChallenge(productDrop);
  const { send } = useActions(() => ({
    register() {
      const variables = { id: productDrop.id, registrationToken, imageWidth: productImageWidth() };
      sendRegistration({ variables }).catch(bugsnag.warn).finally(onResetFlow);
    },
  }));
  const isToBeSent = registration?.state === "notStarted";
  useEffect(() => {
    if (isToBeSent) send.register();
  }, [isToBeSent, send]);

  if (registration?.state === "rejected" && !loading) {
    return (
      <DropRegistrationRejected
        rezeName={rezeName}
        onPress={registration.canRetry ? send.register : undefined}
      />
    );
  }
  const state = registration?.state === "pending" ? "pending" : "checking";
  return <DropRegistrationInfoRedesign productDrop={productDrop} state={state} />;
}
