import { useComputed } from "@preact/signals-react";
import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { PromotionsScreenHeaderAnimationProvider } from "@/features/promotions/headerAnimation";
import { PromotionsScreenHeaderWrapper } from "@/features/promotions/PromotionsScreenHeaderWrapper";
import { usePromotionInPlace } from "@/features/promotions/usePromotionInPlace";
import { usePromotionsScreenHeader } from "@/features/promotions/usePromotionsScreenHeader";
import type { ListPosition } from "./useHidingHeader";

/** Milliseconds that the search's bar waits for it. */
const PATIENCE = 500;

interface Props extends ListPosition {
  children: ReactNode;
}

/** A search that was begun on another tab than the search's own has what the app advertises above it. */
export function UnderSearchPromotion({ scrollY, atBottom, children }: Props) {
  const skip = useNavigation().getId() === "Search";
  const { promotionsScreenHeader, promotionHandle, data, error } = usePromotionsScreenHeader({
    screenName: "search",
    skip,
  });
  const isKnown = useReadyWithin(
    PATIENCE,
    useComputed(() => skip || !!data.value || !!error.value),
  );
  const promotion = usePromotionInPlace(promotionsScreenHeader, isKnown);
  return (
    <PromotionsScreenHeaderAnimationProvider>
      <PromotionsScreenHeaderWrapper
        scrollY={scrollY}
        atBottom={atBottom}
        promotionsScreenHeader={promotion.value}
        promotionHandle={promotionHandle.value}
        pageType={PageType.DiscoverySearchScreen}
        screenName="search"
        isKnown={isKnown.value}
      >
        {children}
      </PromotionsScreenHeaderWrapper>
    </PromotionsScreenHeaderAnimationProvider>
  );
}
