import { chunk } from "es-toolkit/array/chunk";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { useAuthentication } from "@/network/session/authentication";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { useItemsPerRow } from "@/shared/components/grid/useItemsPerRow";
import { BuyerProfileEmpty } from "./BuyerProfileEmpty";
import { BuyerProfileHeader, BuyerProfileHeaderSkeleton } from "./BuyerProfileHeader";
import { ProductListItemCardRow } from "./ProductListItemCardRow";
import { useBuyerProfile } from "./useBuyerProfile";

interface Props {
  route: { params: { handle: string } };
}

/** What a user shows to others of themselves. */
export function BuyerProfileScreen({ route: { params } }: Props) {
  const { handle } = params;
  const { userProfile, productLists = [], hasNextPage, ...profile } = useBuyerProfile(handle);
  const itemsPerRow = useItemsPerRow({});
  const isOwn = useAuthentication().userPublicId.value === handle;
  return (
    <PagedListScreen
      screenName={PageType.BuyerProfile}
      headerOptions={{ title: t("AccountV2.BuyerProfile.Title") }}
      useGutters
      data={userProfile ? chunk(productLists, itemsPerRow) : []}
      keyExtractor={(lists) => lists.map(({ id }) => id).join()}
      estimatedItemSize={208}
      renderItem={({ item, index }) => (
        <ProductListItemCardRow lists={item} itemsPerRow={itemsPerRow} yPos={index} userHandle={handle} />
      )}
      loading={profile.isLoading}
      LoadingComponent={BuyerProfileHeaderSkeleton}
      ListHeaderComponent={userProfile && <BuyerProfileHeader userProfile={userProfile} isOwn={isOwn} />}
      ListEmptyComponent={
        userProfile ? (
          <BuyerProfileEmpty userHandle={handle} isOwn={isOwn} />
        ) : (
          <QueryErrorView
            title={t("AccountV2.BuyerProfile.ErrorState.Title")}
            description={t("AccountV2.BuyerProfile.ErrorState.Description")}
            refetch={profile.refetch}
          />
        )
      }
      hasNextPage={hasNextPage}
      onEndReached={profile.fetchMoreProductLists}
      onRefresh={profile.refetch}
      refreshing={profile.isRefetching}
    />
  );
}
