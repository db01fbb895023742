import { StyleSheet } from "react-native";
import { LinearTransition, ZoomInRotate, ZoomOutRotate } from "react-native-reanimated";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { useConst } from "@/core/state/hooks";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { FeedCardProps } from "@/features/feed/registry";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { ReanimatedElevatedBox } from "@/shared/components/box/ElevatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";

const DELAY_STEP = 100;

/** A picture of a collage. The section places and tilts it. */
export function FeedProductListItemCard({
  item,
  index,
}: Pick<FeedCardProps<"ProductListItemCard">, "item" | "index">) {
  const { generateTrackingId } = useFeedSectionContext();
  const { entityViewed } = useFeedTracking();
  const entering = useConst(() => ZoomInRotate.springify().delay(index * DELAY_STEP));
  const entity = { entityId: item.productVariant?.product?.id, entityType: EntityType.ProductListItem };
  const url = item.productVariant?.variantImage?.image?.url;

  return (
    <TrackingPixel id={generateTrackingId(entity)} onImpression={() => entityViewed({ ...entity, item })}>
      <ReanimatedElevatedBox
        entering={entering}
        exiting={ZoomOutRotate}
        layout={LinearTransition}
        aspectRatio={1}
        backgroundColor="bg-fill-fixed-light"
        borderRadius="radius-16"
        borderWidth={0.5}
        borderColor="border-image"
        shadow="s"
      >
        {url && (
          <FastImageBox key={url} source={{ uri: url }} borderRadius="radius-16" style={styles.picture} />
        )}
      </ReanimatedElevatedBox>
    </TrackingPixel>
  );
}

// A little larger than its box, so that no line of the fill shows at the round corners.
const styles = StyleSheet.create({ picture: { width: "102%", height: "102%", margin: "-1%" } });
