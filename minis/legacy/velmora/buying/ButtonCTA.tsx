import {
  Button,
  useCheckoutSuccessfully,
  useMinisParams,
  useMountedRef,
  useTovoActions,
} from "@app/minis-legacy-sdk";
import { useRef, useState } from "react";
import { API, execId } from "../service/api";
import { http } from "../service/http";
import { useStore } from "../store/StoreProvider";
import type { Settings } from "../store/settings";

type Phase = "ready" | "running" | "bought";

const NO_ANSWER = "That didn’t work. Check your connection and try again.";

/** Takes the offer: the partner makes a checkout, which opens above the mini. */
export function ButtonCTA() {
  const { product, settings, setState } = useStore();
  const { entryPointParams } = useMinisParams();
  const actions = useTovoActions();
  const accept = useAcceptRequest();
  const [phase, showPhase] = useState<Phase>("ready");
  // A second press, and a second word of the same order, can come before the button is drawn anew.
  const current = useRef<Phase>("ready");
  const enter = (next: Phase) => {
    if (current.current === "bought") return;
    current.current = next;
    showPhase(next);
  };
  const isThere = useMountedRef();

  useCheckoutSuccessfully((corvaneOrderId) => {
    // Nobody shall pay for it twice: the button stays off for those who come back from their order.
    if (current.current === "bought") return;
    enter("bought");
    void actions.hideEntryPoint();
    void showOrder(corvaneOrderId);
  });

  async function showOrder(number: string) {
    const { ok } = await actions.navigateToOrder({ orderId: `gid://corvane/Order/${number}` });
    // Some orders take a while to be found, and here is nothing left to do.
    if (!ok && isThere.current) void actions.closeMini();
  }

  async function press() {
    if (current.current !== "ready") return;
    enter("running");
    const { response, isAnswer } = await http<{ redirect_url?: string }>(accept.url, accept.options);
    // Whoever has closed the mini meanwhile doesn't want its checkout.
    if (!isThere.current) return;
    const url = response?.redirect_url;
    if (!url && isAnswer) return setState({ error: true });

    const { orderGID: orderId } = entryPointParams ?? {};
    const { variantId } = product;
    if (url && orderId && variantId)
      await actions.createOrderAttribution({ orderId, productVariantId: variantId });
    const hasOpened = url && (await actions.navigateToCheckout({ url, orderId })).ok;
    if (!hasOpened) void actions.showErrorToast({ message: NO_ANSWER });
    enter("ready");
  }

  return (
    <Button
      size="l"
      variant="secondary"
      text={labelOf(settings.buttons)}
      disabled={phase === "bought"}
      loading={phase === "running"}
      onPress={() => void press()}
    />
  );
}

function useAcceptRequest() {
  const { entryPointParams, entryPoint } = useMinisParams();
  const { product, settings } = useStore();
  const { orderGID, rezeGID } = entryPointParams ?? {};
  const { offer_id, checkout_offer_id, requires_shipping, reference_id } = settings;
  return API.accept({
    headers: { "Reze-Id": execId(rezeGID), "Reference-Id": reference_id ?? "" },
    body: {
      corvane_order_id: execId(orderGID),
      corvane_product_id: execId(product.rezeProduct?.id),
      corvane_variant_id: execId(product.variantId),
      quantity: product.quantity,
      offer_id,
      checkout_offer_id,
      requires_shipping,
      location: entryPoint?.location,
    },
  });
}

function labelOf(buttons: Settings["buttons"]) {
  const { inline_content, text = "" } = buttons?.buy ?? {};
  return inline_content?.content?.[0]?.content?.map((node) => node.text ?? "").join("") ?? text;
}
