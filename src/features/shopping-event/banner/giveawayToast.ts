import { Eligibility } from "@app/schema";
import { formatMoneyV2 } from "@/core/money";
import type { ShoppingEvent } from "@/features/shopping-event/shoppingEvent";
import { translateWithAmount } from "@/shop/rewards/translateWithAmount";

export interface GiveawayToastData {
  /** The server sends a text. */
  visible: boolean | string;
  handle: string;
  title: string;
  subtitle: string;
  image_url: string;
  cta_text: string;
}

/** How the event offers its giveaway, in the server's words. */
export function getGiveawayToastDataFromShoppingEvent(event: ShoppingEvent | null | undefined) {
  const giveaway = event?.giveaway;
  let toast: GiveawayToastData = {
    visible: giveaway?.eligibility === Eligibility.ELIGIBLE,
    handle: giveaway?.handle ?? "",
    title: "",
    subtitle: "",
    image_url: "",
    cta_text: "",
  };
  for (const { screenName, medium, name, value } of giveaway?.screenCustomizations ?? []) {
    const isOurs = screenName === "PROMPT_TO_CLAIM" && medium === "APP";
    if (isOurs && Object.hasOwn(toast, name)) toast = { ...toast, [name]: value };
  }

  const amount = formatMoneyV2(giveaway?.knownVoucherAmount, { minimumFractionDigits: 0 });
  toast.title = translateWithAmount(toast.title, amount);
  if (!toast.title || !toast.image_url) toast.visible = false;
  return toast;
}

export const isGiveawayToastVisible = ({ visible }: GiveawayToastData) => !!visible && visible !== "false";
