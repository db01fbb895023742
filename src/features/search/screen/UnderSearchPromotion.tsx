import { signal } from "@preact/signals-react";
import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { PromotionsScreenHeaderAnimationProvider } from "@/features/promotions/headerAnimation";
import { PromotionsScreenHeaderWrapper } from "@/features/promotions/PromotionsScreenHeaderWrapper";
import { usePromotionInPlace } from "@/features/promotions/usePromotionInPlace";
import { usePromotionsScreenHeader } from "@/features/promotions/usePromotionsScreenHeader";
import type { ListPosition } from "./useHidingHeader";

/** The search's bar can be pressed before anything has come. */
const isBarShown = signal(true);

interface Props extends ListPosition {
  children: ReactNode;
}

/** A search that was begun on another tab than the search's own has what the app advertises above it. */
export function UnderSearchPromotion({ scrollY, atBottom, children }: Props) {
  const { promotionsScreenHeader, promotionHandle } = usePromotionsScreenHeader({
    screenName: "search",
    skip: useNavigation().getId() === "Search",
  });
  const promotion = usePromotionInPlace(promotionsScreenHeader, isBarShown);
  return (
    <PromotionsScreenHeaderAnimationProvider>
      <PromotionsScreenHeaderWrapper
        scrollY={scrollY}
        atBottom={atBottom}
        promotionsScreenHeader={promotion.value}
        promotionHandle={promotionHandle.value}
        pageType={PageType.DiscoverySearchScreen}
        screenName="search"
      >
        {children}
      </PromotionsScreenHeaderWrapper>
    </PromotionsScreenHeaderAnimationProvider>
  );
}
