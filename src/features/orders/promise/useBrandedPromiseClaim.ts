import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { type LastTry, makeChange } from "@/network/changes/makeChange";
import { log } from "@/observability/metrics";
import { useToast } from "@/shared/components/toast/useToast";
import {
  BrandedPromiseClaimDocument,
  type BrandedPromiseClaimMutation,
  type OrderPromiseFragment,
  OrderPromisesDocument,
} from "./promise.generated";

interface Claim {
  orderId: string;
  brandedPromiseHandle: string;
  brandedPromiseId: string;
}

/** What the server has against a claim, in words for the user. */
class ClaimRefused extends Error {
  override name = "ClaimRefused";
}

/** By the promise's id. A sheet that was closed and opened again joins the claim that still runs. */
const underWay = new Map<string, Promise<OrderPromiseFragment | undefined>>();

type Payload = BrandedPromiseClaimMutation["brandedPromiseClaimSubmit"];
const last: LastTry<Payload> = {};

/** Claims what a broken promise is worth. Rejects after the user has been told why it failed. */
export function useBrandedPromiseClaim() {
  const client = useApolloClient();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const [isSubmitting, setSubmitting] = useState(false);

  const { send } = useActions(() => ({
    async submitClaim(claim: Claim) {
      const { brandedPromiseId } = claim;
      const known = underWay.get(brandedPromiseId);
      const running = known ?? send.claimAndTell(claim);
      if (!known) underWay.set(brandedPromiseId, running);
      setSubmitting(true);
      try {
        return await running;
      } finally {
        if (underWay.get(brandedPromiseId) === running) underWay.delete(brandedPromiseId);
        setSubmitting(false);
      }
    },
    async claimAndTell(claim: Claim) {
      try {
        const promise = await submit(client, claim);
        produceEventBusEvent("branded_promise_claimed", { orderId: claim.orderId });
        return promise;
      } catch (error) {
        const text = t("Promise.TovoPromiseClaim.UnsuccessfulClaim");
        if (error instanceof ClaimRefused) showError(error.message || text);
        else showErrorWithNetworkCheck(text);
        log(error, { info: "Failed to redeem branded promise claim", ...claim });
        throw error;
      }
    },
  }));
  return { submitClaim: send.submitClaim, isSubmitting };
}

async function submit(client: ApolloClient, claim: Claim) {
  const { orderId, brandedPromiseId } = claim;
  const payload = await makeChange(client, {
    async send() {
      const { data } = await client.mutate({ mutation: BrandedPromiseClaimDocument, variables: claim });
      return data?.brandedPromiseClaimSubmit;
    },
    question: { query: OrderPromisesDocument, variables: { orderId } },
    find({ order }) {
      const brandedPromise = order?.brandedPromises?.find(({ id }) => id === brandedPromiseId);
      return brandedPromise?.status === "REDEEMED" ? { brandedPromise, userErrors: [] } : undefined;
    },
    once: { wish: brandedPromiseId, last },
    onLate: () => produceEventBusEvent("branded_promise_claimed", { orderId }),
  });
  const [refusal] = payload?.userErrors ?? [];
  if (refusal) throw new ClaimRefused(refusal.message ?? "");
  if (!payload) throw new ClaimRefused();
  return payload.brandedPromise ?? undefined;
}
