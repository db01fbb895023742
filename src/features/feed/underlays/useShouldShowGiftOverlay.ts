import { isToday } from "date-fns/isToday";
import { useReducedMotion } from "react-native-reanimated";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { useSharedState } from "@/core/state/sharedState";
import { DateSerializer } from "@/core/storage/serializers";
import { usePersistedState } from "@/core/storage/usePersistedState";

/** A gift is opened once a day, during the season. */
export function useShouldShowGiftOverlay() {
  const isSeason = useFeatureFlag(FeatureFlag.ShoppingEventVisuals, { valueIfUninitialized: false });
  const isStill = useReducedMotion();
  const [lastShown, setLastShown] = usePersistedState<Date>("giftOverlayLastShownDate", {
    serializer: DateSerializer,
  });
  const { value: bootAsset } = useSharedState("bootAsset", undefined);

  const isKnown = lastShown !== undefined;
  return {
    shouldShow: isSeason && !isStill && isKnown && !(lastShown && isToday(lastShown)),
    markAsShown: () => setLastShown(new Date()),
    /** Nobody would see it behind what the start shows. */
    shouldAllowAnimation: !bootAsset,
  };
}
