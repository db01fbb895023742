import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { TrackedMerchantCard } from "@/features/feed/cards/merchant/TrackedMerchantCard";
import { useMerchantCardLongPressActions } from "@/features/feed/cards/merchant/useMerchantCardLongPressActions";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import { type ListShop, useProductListShops } from "@/features/lists/list/useProductListShops";
import { PaginatedGridScreen } from "@/navigation/chrome/PaginatedGridScreen";
import { Spacing } from "@/shared/components/theme/sizes";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

const SHOPS_PER_PAGE = 12;
const GAP = "space-16";

/** All the stores whose products a list holds. */
export function FeaturedMerchantsScreen({ route }: { route: { params?: { publicId?: string } } }) {
  const { shops, hasNextPage, isLoading, error, fetchMore, refetch } = useProductListShops({
    publicListId: route.params?.publicId,
    numShops: SHOPS_PER_PAGE,
  });
  return (
    <PaginatedGridScreen
      useGutters
      screenName={PageType.ProductListDetails}
      headerOptions={{ title: t("ProductLists.FeaturedBrands.Title") }}
      data={shops}
      loading={isLoading}
      error={error}
      onRetry={refetch}
      hasNextPage={hasNextPage}
      onEndReached={fetchMore}
      spaceBetweenItems={GAP}
      verticalSpaceBetweenItems={GAP}
      renderGridItem={({ item, ...place }) => <StoreCard reze={item} {...place} />}
    />
  );
}

function StoreCard({ reze, xPos, yPos }: { reze: ListShop; xPos: number; yPos: number }) {
  const { cardWidth } = useCardWidth("GRID", { spaceBetweenCards: Spacing[GAP] });
  const { navigateToStore } = useNavigateToStore();
  const { longPressActions } = useMerchantCardLongPressActions({ reze });
  return (
    <TrackedMerchantCard
      trackingId={`merchant-${reze.id}`}
      eventData={noEventData}
      reze={reze}
      width={cardWidth}
      xPos={xPos}
      yPos={yPos}
      longPressActions={longPressActions}
      onPress={(rezeId) => navigateToStore({ source: PageType.ProductListDetails, params: { rezeId } })}
    />
  );
}

const noEventData = {};
