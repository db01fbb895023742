import { useIsFocused } from "@react-navigation/native";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";

/** Whether the button leads one step back, or closes the whole checkout. */
type BackBehavior = "back" | "dismiss";

/** What leads to a checkout without a cart: who leaves it has given up a purchase. */
export const exitAddToCardAllowedReferrers: readonly string[] = [
  "buy_now",
  "buy_again",
  "repurchase_order_review",
];

interface Options {
  backBehavior: BackBehavior;
  pageType: PageType;
  brokerId?: string;
  checkout?: { id: string };
  /** What led to the checkout. */
  referrer?: string;
  /** Decides whether and when `exit` runs. */
  onPress?: (exit: () => void) => void;
}

export const leftButtonIcon = ({ backBehavior }: Pick<Options, "backBehavior">) =>
  backBehavior === "back"
    ? ({ icon: "arrow-left", accessibilityLabel: t("Header.BackA11yLabel") } as const)
    : ({ icon: "cross", accessibilityLabel: t("Header.CloseA11yLabel") } as const);

/** The one way out of a checkout's screen. Android's back button follows the same rules. */
export function useCheckoutScreenLeftButton(options: Options) {
  const navigation = useTovoNavigation();
  const isFocused = useIsFocused();
  const { reportEvent } = useQuillet();
  const { pageViewUuid } = usePageViewUuid();

  const { send } = useActions(() => ({
    exit() {
      const { backBehavior, pageType, brokerId, checkout, referrer } = options;
      if (checkout && brokerId) {
        reportEvent({
          type: "entity_interaction",
          brokerId: safeParseInt(brokerId),
          pageType,
          pageViewUuid,
          entityId: checkout.id,
          entityType: EntityType.Checkout,
          interactionType:
            backBehavior === "back"
              ? InteractionType.CheckoutBackButtonClicked
              : InteractionType.CloseCheckout,
        });
      }
      const isLeaving = backBehavior === "dismiss" || navigation.getState().routes.length < 2;
      if (isLeaving) {
        produceEventBusEvent("checkout_exited");
        if (referrer && exitAddToCardAllowedReferrers.includes(referrer)) {
          produceEventBusEvent("buy_now_checkout_abandoned");
        }
      }
      if (backBehavior === "dismiss") navigation.pop();
      else navigation.goBack();
    },
    press: () => (options.onPress ? options.onPress(send.exit) : send.exit()),
    pressHardwareButton() {
      // The screen stays mounted under others, which have their own way back.
      if (!isFocused) return false;
      if (options.backBehavior === "back") send.press();
      return true;
    },
  }));
  useBackHandler(send.pressHardwareButton);

  return { ...leftButtonIcon(options), onPress: send.press };
}
