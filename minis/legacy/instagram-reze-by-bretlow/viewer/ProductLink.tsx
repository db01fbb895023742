import { ProductLink as SDKProductLink } from "@app/minis-legacy-sdk";
import type { RelatedProduct } from "@app/minis-legacy-sdk/templates";
import { type Hotspot, type Item, idOf } from "../items/item";
import { useProcessedMinisParams } from "../items/useProcessedMinisParams";
import { useTracking } from "./tracking";

interface Props {
  item: Item;
  hotspotItem: Hotspot | undefined;
  product: RelatedProduct;
}

/** Opens a product of a post, and tells the partner. */
export function ProductLink({ item, hotspotItem, product }: Props) {
  const { entryPoint, rezeGID } = useProcessedMinisParams();
  const track = useTracking("item_clicked");
  const place = entryPoint?.location === "PRODUCT_PAGE" ? "ppg" : "store_page_gallery";
  return (
    <SDKProductLink
      product={product}
      // The home feed has no store of its own, and without one nothing can be saved.
      rezeId={rezeGID ?? item.reze_id ?? ""}
      attribution={{ sourceName: `item_clicked:tovo_minis_${place}`, sourceIdentifier: idOf(item) }}
      onPress={() => {
        const message = { item: item.id, hotspot: hotspotItem?.id, product: hotspotItem?.product_id };
        // The shopper is on the way to the product: a lost beacon is no matter of theirs.
        track(message)?.catch(() => undefined);
      }}
    />
  );
}
