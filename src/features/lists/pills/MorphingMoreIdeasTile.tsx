import type { ReadonlySignal } from "@preact/signals-react";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { AboveTabBar } from "./AboveTabBar";
import { MorphingPillTile } from "./MorphingPillTile";

interface Props {
  /** The end of the list is in view, where there is room for the tile. */
  isEndInView: ReadonlySignal<boolean>;
  /** Of the ideas. */
  imageUrls: readonly string[];
  listId: string;
  publicListId?: string | null;
}

/** Leads to products that would go with a list. */
export function MorphingMoreIdeasTile({ isEndInView, imageUrls, listId, publicListId }: Props) {
  const navigation = useTovoNavigation();
  const { reportAddToProductListCardClicked } = useFavoritesEventReporting();
  return (
    <AboveTabBar>
      <MorphingPillTile
        isTile={isEndInView.value}
        imageUrls={imageUrls}
        onPress={() => {
          reportAddToProductListCardClicked({
            entityId: listId,
            pageType: PageType.ProductListDetails,
            interactionType: InteractionType.FindMoreIdeasCardClicked,
          });
          navigation.navigate("AddRecommendationsToProductList", {
            listId,
            publicListId: publicListId ?? "",
            productsSource: "recommendations",
          });
        }}
      />
    </AboveTabBar>
  );
}
