import { useApolloClient } from "@apollo/client/react";
import { ProductDropsMarketingConsentStateType } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { productImageWidth } from "@/features/product/data/productImageWidth";
import { getRegistrationChallenge } from "@/features/product/drops/challenges";
import { ProductDropQueryDocument } from "@/features/product/drops/productDrop.generated";
import { makeChange } from "@/network/changes/makeChange";
import { ProductDropRegisterDocument } from "./dropRegistration.generated";

interface Options {
  /** The drop's. */
  id: string;
  /** Of the link that the buyer came by. Each drop has its own. */
  registrationToken?: string;
  consent: boolean | undefined;
}

const { OPTED_IN, OPTED_OUT } = ProductDropsMarketingConsentStateType;

/** Gives what registers the buyer for a drop. It rejects when that fails. */
export function useProductDropRegister({ id, registrationToken, consent }: Options) {
  const { reportEvent } = useQuillet();
  const client = useApolloClient();
  const { send } = useActions(() => ({
    register() {
      const marketingConsentState = consent === undefined ? undefined : consent ? OPTED_IN : OPTED_OUT;
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.ProductDropsSectionRegistrationRegister,
        interactionValue: marketingConsentState,
      });
      const variables = { id, imageWidth: productImageWidth() };
      return makeChange(client, {
        async send() {
          const { data } = await client.mutate({
            mutation: ProductDropRegisterDocument,
            variables: { ...variables, registrationToken, marketingConsentState },
          });
          return data?.productDropRegister;
        },
        question: { query: ProductDropQueryDocument, variables },
        find({ productDrop }) {
          const state = getRegistrationChallenge(productDrop)?.state;
          if (state !== "pending" && state !== "registered") return undefined;
          return { __typename: "ProductDropRegisterPayload" as const, productDrop, userErrors: [] };
        },
      });
    },
  }));
  return { register: send.register };
}
