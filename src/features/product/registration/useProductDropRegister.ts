import { ProductDropsMarketingConsentStateType } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { productImageWidth } from "@/features/product/data/productImageWidth";
import { useMutation } from "@/network/hooks/useMutation";
import { ProductDropRegisterDocument } from "./dropRegistration.generated";

interface Options {
  /** The drop's. */
  id: string;
  /** Of the link that the buyer came by. Each drop has its own. */
  registrationToken?: string;
  consent: boolean | undefined;
}

const { OPTED_IN, OPTED_OUT } = ProductDropsMarketingConsentStateType;

/** Gives what registers the buyer for a drop. It rejects when the request fails. */
export function useProductDropRegister({ id, registrationToken, consent }: Options) {
  const { reportEvent } = useQuillet();
  const [sendRegistration] = useMutation(ProductDropRegisterDocument);
  const { send } = useActions(() => ({
    register() {
      const marketingConsentState = consent === undefined ? undefined : consent ? OPTED_IN : OPTED_OUT;
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.ProductDropsSectionRegistrationRegister,
        interactionValue: marketingConsentState,
      });
      return sendRegistration({
        variables: { id, registrationToken, marketingConsentState, imageWidth: productImageWidth() },
      });
    },
  }));
  return { register: send.register };
}
