import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { isEssentiallyZeroOrLess } from "@/core/money";
import { useConst } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useTovoCash } from "@/shop/rewards/useTovoCash";

/**
 * A header's way to where the user's cash comes from. Who has some goes there by the balance below the header; for them
 * there is none. A balance that comes later leaves the header as it is.
 */
export function useActivityAction() {
  const { reportEvent } = useQuillet();
  const { navigate } = useTovoNavigation();
  const tovoCash = useTovoCash();
  const hasCash = useConst(() => {
    const balance = tovoCash?.getAvailableTovoCash();
    return !!balance && !isEssentiallyZeroOrLess(balance);
  });
  if (hasCash) return undefined;
  return {
    accessibilityLabel: t("Boosts.BoostedShops.ActivityButtonA11y"),
    onPress() {
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.TovoCashOffersHeaderViewActivityTapped,
      });
      navigate("TovoCash.Activity", {});
    },
  };
}
