import { useNumberedPages } from "@app/minis-legacy-sdk";
import { TryAgain, VideoPager } from "@app/minis-legacy-sdk/templates";
import { type AlbumPhoto, getAlbumContentForPhotoId } from "./api";
import type { SheetItem } from "./ProductsBottomSheet";
import { MockUGCItem, UGCItem } from "./UGCItem";

interface Props {
  apiKey: string;
  /** Of the photo that was pressed. */
  albumPhotoId: string;
  rezeId: string;
  /** Opens the sheet. */
  setItemForProductsSheet: (item: SheetItem) => void;
}

const keyOf = ({ id }: AlbumPhoto) => String(id);

/** The album's photos, one a page, the pressed one first. */
export function Gallery({ apiKey, albumPhotoId, rezeId, setItemForProductsSheet }: Props) {
  const { items, state, fetchMore, refetch } = useNumberedPages((page) =>
    getAlbumContentForPhotoId(apiKey, albumPhotoId, page),
  );
  if (!items && state === "failed") {
    return <TryAgain text="We can’t display this gallery right now." isOnDark onPress={fetchMore} />;
  }
  if (!items) return <MockUGCItem />;
  return (
    <VideoPager
      testID="tressik-photos"
      items={items}
      keyOf={keyOf}
      fetchMore={fetchMore}
      fetchMoreWithin={1}
      onRefresh={refetch}
      isRefreshing={state === "refreshing"}
      renderPage={({ item }) => (
        <UGCItem
          photo={item}
          rezeId={rezeId}
          onOpenBottomSheet={(products) => setItemForProductsSheet({ products, photo: item })}
        />
      )}
    />
  );
}
