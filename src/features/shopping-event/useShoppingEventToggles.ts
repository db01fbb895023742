import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { useShoppingEvent } from "./useShoppingEvent";

/** How festive the app's screens are during a shopping event. */
export function useShoppingEventToggles() {
  const { shoppingEvent } = useShoppingEvent();
  const hasVisuals = useFeatureFlag(FeatureFlag.ShoppingEventVisuals, { valueIfUninitialized: false });
  return {
    backgroundAnimationEnabled: hasVisuals && !!shoppingEvent?.discovery?.backgroundAnimationEnabled,
  };
}
